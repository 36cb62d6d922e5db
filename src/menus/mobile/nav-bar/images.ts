import { platformSelect } from '../../../core/utils/platform';
import { bundledImage } from '../../../host/views/bundledImages';

const named = (names: { ios: string; android: string }): string | undefined => {
  const name = platformSelect<string>(names);
  return name && bundledImage(name);
};

/** Icons of the host app. They are used when the layout has no icon. */
export const IMAGES = {
  NAVBAR_MENU_ICON: named({ ios: 'navbar_menu_btn_ui_builder', android: 'top_bar_drawer_toggle' }),
  NAVBAR_BACK_BUTTON: named({ ios: 'navbar_back_btn_ui_builder', android: 'feed_rn_back_button' }),
  NAVBAR_LOGO: named({ ios: 'navbar_logo', android: 'top_bar_ic_launcher' }),
};
