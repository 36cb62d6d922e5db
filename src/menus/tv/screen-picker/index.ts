import { whenDrawn } from '../../../core/late/whenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';
import { VettoUIComponent } from '../../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => {
  const { ScreenPicker } = await import('./ScreenPicker');
  // the picker stays mounted while its feed loads again, so that it remembers the picked screen
  return VettoUIComponent({ Component: ScreenPicker, LoadingComponent: ScreenPicker });
});

export default exportPlugin('Screen Picker TV', Component, 'ui_component', 'screen-picker-lm-tv', {
  role: 'screen',
  asksForPages: false,
  canBeLetGo: false,
});
