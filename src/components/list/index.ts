import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => VettoUIComponent((await import('./List')).List));

export default exportPlugin('List', Component, 'ui_component', 'list-lm');
