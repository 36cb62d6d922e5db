import { traitsOf } from '../../../core/plugins/componentTraits';
import type { UIComponentRecord } from '../../../core/types/configuration';

/** Returns true if a row may be unmounted while it is far from the visible part, and mounted again later. */
export function canBeLetGo(component: UIComponentRecord): boolean {
  const { rules, styles, ui_components = [] } = component;
  // these rows reload when they mount, so scrolling past them would request their feeds again and again
  if (rules?.clear_cache_on_reload || rules?.enable_data_refreshing) return false;
  // the page dots change only while the viewer scrolls, so they would be wrong after the row mounts again
  if (styles?.mobile_horizontal_indicator_toggle) return false;
  // the copies of a row share its id, so all would scroll to the same place after the group mounts again
  if ((rules?.repeat_pattern_type ?? 'no') !== 'no') return false;
  return traitsOf(component).canBeLetGo && ui_components.every(canBeLetGo);
}
