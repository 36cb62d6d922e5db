/*
 * Draws the icons beside the menu, either as a button whose icon depends on focus and selection,
 * or as a picture with one fixed icon. Both take their size and margins from the item's own
 * styles, with different usual widths.
 */
import { View } from 'react-native';
import type { NavItemRecord } from '../../../core/types/configuration';
import { Picture } from '../../../host/views/Picture';
import { getIcon, itemState } from './itemState';

interface Props {
  readonly navItem: NavItemRecord;
  readonly selected: string | undefined;
  readonly focused: boolean;
}

/** A button beside the menu. */
export function NavBarItem({ navItem, selected, focused }: Props) {
  const icon = getIcon(navItem, itemState(focused, navItem.data?.target === selected));
  // A width of '80' gives 80, while a missing width, 'wide' or '0' gives 60. The margins go to the
  // outer view only, so the icon fills the frame. A button without an icon still keeps this space.
  const { width, height, ...margins } = frameOf(navItem, 60);
  return (
    <View style={{ width, height, ...margins }}>
      {icon ? <Picture uri={icon} style={{ width, height }} fadeDuration={0} /> : null}
    </View>
  );
}

/** A picture beside the menu. */
export function NavBarIcon({ navItem }: Pick<Props, 'navItem'>) {
  const icon = getIcon(navItem, 'default');
  if (!icon) return null;
  const frame = frameOf(navItem, 300);
  return (
    <View style={frame} testID="left-image">
      <Picture uri={icon} style={frame} resizeMode="contain" fadeDuration={0} />
    </View>
  );
}

/** Returns the item's size and margins. The layout can contain these numbers as texts. */
const frameOf = ({ styles }: NavItemRecord, usualWidth: number) => ({
  width: Number(styles?.width) || usualWidth,
  height: Number(styles?.height) || 60,
  marginTop: Number(styles?.margin_top) || 0,
  marginBottom: Number(styles?.margin_bottom) || 0,
  marginLeft: Number(styles?.margin_left) || 0,
  marginRight: Number(styles?.margin_right) || 0,
});
