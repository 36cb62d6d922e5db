import type { MenuProps } from '../../types';

export function BottomTabsMenu(_: MenuProps) {
  return null;
}
