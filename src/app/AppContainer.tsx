import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fixColorHexCode } from '../core/theme/configurationValues';
import { useTheme } from '../core/theme/ThemeManager';
import type { StylesDocument } from '../core/types/configuration';
import { useIsRTL } from '../core/utils/localization';
import { isTV, platformSelect } from '../core/utils/platform';
import { LayoutDirection } from '../host/views/LayoutDirection';

/**
 * The section and the key under which a television's styles define the app's background. If this style is
 * missing, and on phones, the theme's background is used.
 */
const BACKGROUND = platformSelect({
  web: ['tv', 'background_color'],
  android_tv: ['android_tv', 'app_background_color'],
  default: ['universal', 'background_color'],
}) as [string, string];

/** Shows the app's background, and sets the reading direction of the app's language. */
export function AppContainer({ styles, children }: { styles?: StylesDocument; children?: ReactNode }) {
  const theme = useTheme();
  const [namespace, key] = BACKGROUND;
  const ownColour = isTV() ? fixColorHexCode(styles?.[namespace]?.[key]?.color) : undefined;
  const backgroundColor = ownColour || theme.app_background_color;
  return (
    <LayoutDirection isRTL={useIsRTL()}>
      <View style={[container.fill, { backgroundColor }]}>{children}</View>
    </LayoutDirection>
  );
}

const container = StyleSheet.create({ fill: { flex: 1 } });
