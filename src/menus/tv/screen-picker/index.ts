import { whenDrawn } from '../../../core/late/whenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';
import { VettoUIComponent } from '../../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => VettoUIComponent((await import('./ScreenPicker')).ScreenPicker));

export default exportPlugin('Screen Picker TV', Component, 'ui_component', 'screen-picker-lm-tv', {
  role: 'screen',
  asksForPages: false,
  canBeLetGo: false,
});
