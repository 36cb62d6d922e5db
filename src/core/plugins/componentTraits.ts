import { appStore } from '../store/appStore';
import type { UIComponentRecord } from '../types/configuration';
import type { ComponentTraits } from '../types/plugin';

/** Of a component with nothing special about it. */
export const PLAIN_ROW: ComponentTraits = { role: 'row', asksForPages: false, canBeLetGo: false };

/** Older layouts name a component so. */
const TYPE_ALIASES: Readonly<Record<string, string>> = { screen_picker: 'screen-picker-lm-tv' };

/** What the component's plugin says of it. */
export function traitsOf({ component_type }: UIComponentRecord): ComponentTraits {
  const sought = TYPE_ALIASES[component_type] ?? component_type;
  return appStore.get('plugins').find(({ identifier }) => identifier === sought)?.traits ?? PLAIN_ROW;
}
