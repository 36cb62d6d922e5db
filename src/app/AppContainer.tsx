import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fixColorHexCode } from '../core/theme/configurationValues';
import { useTheme } from '../core/theme/ThemeManager';
import type { StylesDocument } from '../core/types/configuration';
import { isTV, platformSelect } from '../core/utils/platform';

/** Where each television's styles keep the app's background; phones take the theme's. */
const BACKGROUND = platformSelect({
  web: ['tv', 'background_color'],
  android_tv: ['android_tv', 'app_background_color'],
  default: ['universal', 'background_color'],
}) as [string, string];

/** Paints the app's background. */
export function AppContainer({ styles, children }: { styles?: StylesDocument; children?: ReactNode }) {
  const theme = useTheme();
  const [namespace, key] = BACKGROUND;
  const backgroundColor = isTV()
    ? fixColorHexCode(styles?.[namespace]?.[key]?.color)
    : (theme?.app_background_color as string | undefined);
  return <View style={[container.fill, { backgroundColor }]}>{children}</View>;
}

const container = StyleSheet.create({ fill: { flex: 1 } });
