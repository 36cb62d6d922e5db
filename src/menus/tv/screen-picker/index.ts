import { exportPlugin } from '../../../core/plugins/registry';
import { whenDrawn } from '../../../core/plugins/whenDrawn';
import { VettoUIComponent } from '../../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => VettoUIComponent((await import('./ScreenPicker')).ScreenPicker));

export default exportPlugin('Screen Picker TV', Component, 'ui_component', 'screen-picker-lm-tv');
