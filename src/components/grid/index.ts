import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => VettoUIComponent((await import('./Grid')).Grid));

export default exportPlugin('Grid', Component, 'ui_component', 'grid-lm');
