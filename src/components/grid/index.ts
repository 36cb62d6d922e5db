import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { Grid } from './Grid';

export default exportPlugin('Grid', VettoUIComponent(Grid), 'ui_component', 'grid-lm');
