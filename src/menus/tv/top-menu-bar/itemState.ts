import type { NavItemRecord } from '../../../core/types/configuration';

export type ItemState = 'default' | 'focused' | 'selected' | 'selected_and_focused';

/** Returns the state of an item. The names of the states are also used in the configuration's keys. */
export function itemState(isFocused: boolean, isSelected: boolean): ItemState {
  if (isSelected) return isFocused ? 'selected_and_focused' : 'selected';
  return isFocused ? 'focused' : 'default';
}

/** Returns the icon for a state, if there is one. A selected item can keep its icon when it is focused. */
export function getIcon({ assets }: NavItemRecord, state: ItemState): string | undefined {
  const icon = assets?.[state === 'default' ? 'icon' : `icon_${state}`];
  const replacement = state === 'selected_and_focused' ? assets?.icon_selected : undefined;
  return (icon || replacement || undefined) as string | undefined;
}
