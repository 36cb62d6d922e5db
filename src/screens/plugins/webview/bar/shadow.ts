import { platformSelect } from '../../../../core/utils/platform';
import type { Styles } from '../contexts';

/** iOS draws a shadow as it is told, Android one that fits the height. */
export const shadow = (element: 'navbar' | 'menu', styles: Styles) =>
  platformSelect({
    ios: {
      shadowColor: styles[`${element}_shadow_color`],
      shadowOpacity: styles[`${element}_shadow_opacity`],
      shadowRadius: styles[`${element}_shadow_offset_radius`],
      shadowOffset: {
        width: styles[`${element}_shadow_offset_width`],
        height: styles[`${element}_shadow_offset_height`],
      },
    },
    default: { elevation: styles[`${element}_android_elevation`] },
  });
