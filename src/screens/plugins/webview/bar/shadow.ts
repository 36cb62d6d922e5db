import { platformSelect } from '../../../../core/utils/platform';
import type { Styles } from '../contexts';

/** iOS takes the details of a shadow; Android computes the shadow from an elevation. */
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
