import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { List } from './List';

export default exportPlugin('List', VettoUIComponent(List), 'ui_component', 'list-lm');
