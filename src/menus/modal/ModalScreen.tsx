/*
 * Places a screen below a close button, inside the safe area. The button calls the navigator's
 * dismissModal, and its picture comes from the navigation bar's assets or else from the cross
 * drawn here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '../../core/layout/Touchable';
import { getNavigationProps } from '../../core/navigation/navigations';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useTheme } from '../../core/theme/ThemeManager';
import { Picture } from '../../host/views/Picture';
import { svgImage } from '../../host/views/svgImage';

/**
 * The view box has the size of styles.icon, 38 by 44, so the cross is drawn without scaling.
 */
const CROSS = svgImage(
  '0 0 38 44',
  '<path d="M12 15l14 14M26 15L12 29" stroke="#888" stroke-width="3" stroke-linecap="round"/>',
);

/** A screen inside a modal. It has a close button, because some phones have no back key. */
export function ModalScreen({ children }: { children: ReactNode }) {
  const navigator = useNavigation();
  const { app_background_color } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  // The navigation bar, its assets or the picture may be absent. An undefined or empty value leads
  // to the cross.
  const icon = getNavigationProps({ navigator, category: 'nav_bar' })?.assets?.close_button;

  // The insets are padding and not margin, so that the background colour also fills the area
  // behind them.
  const room = {
    paddingTop: top,
    paddingBottom: bottom,
    backgroundColor: app_background_color as string | undefined,
  };
  return (
    <View style={[StyleSheet.absoluteFill, room]}>
      <Touchable testID="modal_close" onPress={navigator.dismissModal} style={styles.close}>
        <Picture uri={(icon as string | undefined) || CROSS} style={styles.icon} resizeMode="contain" />
      </Touchable>
      <View style={styles.screen}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  icon: { width: 38, height: 44 },
  screen: { flex: 1 },
});
