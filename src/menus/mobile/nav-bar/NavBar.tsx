import type { NavBarProps } from '../../types';

export function NavBar(_: NavBarProps) {
  return null;
}
