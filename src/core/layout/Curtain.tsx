import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { InertView } from '../../host/views/InertView';
import { FocusLayer } from '../focus/Focusable';
import { useBackHandler } from '../navigation/useBackHandler';
import { Spinner } from '../theme/Spinner';
import { useTheme } from '../theme/ThemeManager';

/** Whether the curtain covers the app. */
export const CurtainContext = createContext(false);

/**
 * Wraps the content of every window, the app's own and those of modals. While the curtain covers the app, a
 * spinner hides the content. The content stays mounted, but gets no touches, keys or focus.
 */
export function Curtain({ children }: { children: ReactNode }) {
  const isBehindCurtain = useContext(CurtainContext);
  return (
    <>
      <InertView isInert={isBehindCurtain}>{children}</InertView>
      {isBehindCurtain && <Cover />}
    </>
  );
}

function Cover() {
  const { app_background_color } = useTheme();
  useBackHandler(() => true);
  return (
    <FocusLayer>
      <View
        style={[styles.screen, { backgroundColor: app_background_color as string | undefined }]}
        testID="curtain"
      >
        <Spinner size="large" />
      </View>
    </FocusLayer>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
