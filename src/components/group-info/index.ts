import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => VettoUIComponent((await import('./GroupInfo')).GroupInfo));

export default exportPlugin('GroupInfo', Component, 'ui_component', 'group-info-lm');
