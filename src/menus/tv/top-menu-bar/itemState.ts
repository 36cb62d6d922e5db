import type { NavItemRecord } from '../../../core/types/configuration';

export type ItemState = 'default' | 'focused' | 'selected' | 'selected_and_focused';

/** The words of a state are those of the configuration's keys. */
export function itemState(isFocused: boolean, isSelected: boolean): ItemState {
  if (isSelected) return isFocused ? 'selected_and_focused' : 'selected';
  return isFocused ? 'focused' : 'default';
}

/** Without a picture of its own a state shows none; only a selected button keeps its picture when focused. */
export function getIcon({ assets }: NavItemRecord, state: ItemState): string | undefined {
  const icon = assets?.[state === 'default' ? 'icon' : `icon_${state}`];
  const replacement = state === 'selected_and_focused' ? assets?.icon_selected : undefined;
  return (icon || replacement || undefined) as string | undefined;
}
