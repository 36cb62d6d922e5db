import type { MenuProps } from '../../types';

export function SideMenu(_: MenuProps) {
  return null;
}
