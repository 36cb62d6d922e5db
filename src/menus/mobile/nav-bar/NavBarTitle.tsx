import { useState } from 'react';
import { View } from 'react-native';
import { textTransform } from '../../../cells/engine/cellUtils';
import { Label } from '../../../host/views/Label';
import { Picture } from '../../../host/views/Picture';
import type { NavBarProps } from '../../types';
import { IMAGES } from './images';
import { navBarLayout, titleBoxStyle, titleTextStyle } from './navBarStyles';

type Props = Pick<NavBarProps, 'title' | 'home' | 'assets' | 'styles' | 'navigator'>;

export function NavBarTitle({ title = '', home, assets, styles = {}, navigator }: Props) {
  const [canGoBack] = useState(() => navigator.canGoBack());
  // the default icon takes the same room as an icon of the layout
  const leftIcon = canGoBack
    ? assets?.back_button || IMAGES.NAVBAR_BACK_BUTTON
    : assets?.menu_button || IMAGES.NAVBAR_MENU_ICON;
  const box = titleBoxStyle(styles, Boolean(leftIcon));
  const { presentation_style, homescreen_show_logo, title_text_transform } = styles;

  if (presentation_style === 'hidden') return <View style={box} />;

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

const isOn = (value: unknown) => value === true || value === 'true';
