/*
 * Fills the middle of the nav bar with a logo, a title of one line or an empty box. The padding of
 * the box depends on useLeftIcon, which also decides about the left button, so both need the same
 * navigator, menu and assets.
 */
import { View } from 'react-native';
import { textTransform } from '../../../cells/engine/cellUtils';
import { Label } from '../../../host/views/Label';
import { Picture } from '../../../host/views/Picture';
import type { NavBarProps } from '../../types';
import { IMAGES } from './images';
import { navBarLayout, titleBoxStyle, titleTextStyle } from './navBarStyles';
import { useLeftIcon } from './useLeftIcon';

type Props = Pick<NavBarProps, 'title' | 'home' | 'menu' | 'assets' | 'styles' | 'navigator'>;

export function NavBarTitle({ title = '', home, menu, assets, styles = {}, navigator }: Props) {
  const box = titleBoxStyle(styles, useLeftIcon({ navigator, menu, assets }) !== undefined);
  const { presentation_style, homescreen_show_logo, title_text_transform } = styles;

  // The empty box still takes up the title's place in the row.
  if (presentation_style === 'hidden') return <View style={box} />;

  // The home screen can show the logo even if presentation_style asks for something else.
  const showsLogo = presentation_style === 'logo' || (isOn(homescreen_show_logo) && home);
  return (
    <View style={box}>
      {showsLogo ? (
        <Picture
          uri={(assets?.app_logo || IMAGES.NAVBAR_LOGO) as string | undefined}
          style={navBarLayout.logo}
          resizeMode="contain"
          fadeDuration={0}
        />
      ) : (
        <Label style={titleTextStyle(styles)} numberOfLines={1} testID="nav_bar_title">
          {textTransform(title_text_transform as string | undefined, title)}
        </Label>
      )}
    </View>
  );
}

/**
 * The setting can be a boolean or text. A plain truth test would take the text 'false' as on.
 */
const isOn = (value: unknown) => value === true || value === 'true';
