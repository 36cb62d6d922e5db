import type { UIComponentRecord } from '../../core/types/configuration';

/** Drawn again from the cached feed, these look as they did; a web page, say, would start anew. */
const DRAWN_ALIKE = ['horizontal_list_lm', 'hero-lm', 'group-info-lm'];

/** Whether a row far out of sight may go, and come back later at the same size. */
export function canBeLetGo({
  component_type,
  rules,
  styles,
  ui_components = [],
}: UIComponentRecord): boolean {
  // these load anew whenever they are drawn, which would take the pages that a child has added
  if (rules?.clear_cache_on_reload || rules?.enable_data_refreshing) return false;
  // the dots learn where the row stands only as a finger moves it
  if (styles?.mobile_horizontal_indicator_toggle) return false;
  if (component_type !== 'group-lm') return DRAWN_ALIKE.includes(component_type);
  // the copies of a repeat pattern are counted when the group is first drawn
  return (rules?.repeat_pattern_type ?? 'no') === 'no' && ui_components.every(canBeLetGo);
}
