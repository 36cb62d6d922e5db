import { traitsOf } from '../../../core/plugins/componentTraits';
import type { UIComponentRecord } from '../../../core/types/configuration';

/** Whether a row far out of sight may go, and come back later at the same size. */
export function canBeLetGo(component: UIComponentRecord): boolean {
  const { rules, styles, ui_components = [] } = component;
  // these load anew whenever they are drawn, which would take the pages that a child has added
  if (rules?.clear_cache_on_reload || rules?.enable_data_refreshing) return false;
  // the dots learn where the row stands only as a finger moves it
  if (styles?.mobile_horizontal_indicator_toggle) return false;
  // the copies of a repeat pattern are counted when the group is first drawn
  if ((rules?.repeat_pattern_type ?? 'no') !== 'no') return false;
  return traitsOf(component).canBeLetGo && ui_components.every(canBeLetGo);
}
