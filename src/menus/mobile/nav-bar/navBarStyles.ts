import { StyleSheet } from 'react-native';
import { fixColorHexCode } from '../../../core/theme/configurationValues';
import type { Section } from '../../../core/types/configuration';
import { platformSelect } from '../../../core/utils/platform';

const ICON = { width: 38, height: 44 };
const LOGO = platformSelect({ ios: { width: 128, height: 44 }, android: { width: 128, height: 44 } });
const BAR_HEIGHT = platformSelect({ ios: 44, android: 56 });
const BUTTONS_TOP = platformSelect({ ios: 0, android: 6 });
const FONT_KEY = platformSelect({ android: 'android_font_family', default: 'ios_font_family' });
const TITLE_SIZE = 18;

const PLACES: Readonly<Record<string, 'center' | 'flex-start'>> = { center: 'center', left: 'flex-start' };

/** The bar's styles, from those of its navigation. `flip` mirrors the left icon; `menuIcon` is its address. */
export function navBarStyles(styles: Section = {}, flip = false, menuIcon = '', statusBackgroundColor = '') {
  const backgroundColor = colour(styles.background_color);

  return StyleSheet.create({
    statusBar: { backgroundColor: statusBackgroundColor || backgroundColor, zIndex: 100 },
    container: { backgroundColor },
    navBar: { height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
    leftButtons: { position: 'absolute', left: 0, top: BUTTONS_TOP },
    titleContainer: {
      flex: 1,
      justifyContent: 'center',
      alignItems: PLACES[String(styles.style)] ?? 'stretch',
      paddingHorizontal: menuIcon ? 43 : 5,
    },
    titleLogo: { ...LOGO },
    titleText: {
      fontSize: Number(styles.title_size) || TITLE_SIZE,
      maxWidth: 200,
      color: colour(styles.title_color),
      fontFamily: (styles[FONT_KEY] as string | undefined) || undefined,
    },
    rightButtons: { flexDirection: 'row', position: 'absolute', right: 0 },
    navBarIcon: ICON,
    navBarMenuIcon: { ...ICON, transform: flip ? [{ scaleX: -1 }] : [] },
    navBarMenuIconContainer: ICON,
  });
}

const colour = (value: unknown) => fixColorHexCode(value as string | undefined) || undefined;
