import { appStore } from '../store/appStore';
import type { UIComponentRecord } from '../types/configuration';
import type { ComponentTraits } from '../types/plugin';

/** The traits of a component that needs no special treatment. */
export const PLAIN_ROW: ComponentTraits = { role: 'row', asksForPages: false, canBeLetGo: false };

/** Older layouts use these names for a component type. */
const TYPE_ALIASES: Readonly<Record<string, string>> = { screen_picker: 'screen-picker-lm-tv' };

/** The traits that the component's plugin declares. */
export function traitsOf({ component_type }: UIComponentRecord): ComponentTraits {
  const sought = TYPE_ALIASES[component_type] ?? component_type;
  return appStore.get('plugins').find(({ identifier }) => identifier === sought)?.traits ?? PLAIN_ROW;
}
