import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { InertView } from '../../host/views/InertView';
import { FocusLayer } from '../focus/Focusable';
import { useBackHandler } from '../navigation/useBackHandler';
import { Spinner } from '../theme/Spinner';
import { useTheme } from '../theme/ThemeManager';

/** Whether the app is behind its curtain. */
export const CurtainContext = createContext(false);

/**
 * Stands in each window, the app's own and those of modals. Drawn, it shows a spinner in place of the content, which
 * stays as it is and gets no touch, no key and no focus.
 */
export function Curtain({ children }: { children: ReactNode }) {
  const isDrawn = useContext(CurtainContext);
  return (
    <>
      <InertView isInert={isDrawn}>{children}</InertView>
      {isDrawn && <Drawn />}
    </>
  );
}

function Drawn() {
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
