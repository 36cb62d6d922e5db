import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HookScreenProps } from '../../core/screenHooks/types';
import { Spinner } from '../../core/theme/Spinner';
import { useTheme } from '../../core/theme/ThemeManager';
import { checkLogger } from './parentLockLogger';
import { runInBackground } from './runInBackground';

/** The props of a hook. All of them are missing when the gate is opened as an ordinary screen. */
type GateProps = Partial<Pick<HookScreenProps, 'callback' | 'payload' | 'hookPlugin'>>;
type GateScreen = ComponentType<Pick<GateProps, 'callback' | 'payload'>>;

/** Renders `Screen` only if `runInBackground` finds that the gate is needed. */
export const RunInBackgroundWithUI =
  (Screen: GateScreen): ComponentType<GateProps> =>
  (props) => <CheckedScreen {...props} Screen={Screen} />;

function CheckedScreen({ Screen, callback, payload, hookPlugin }: GateProps & { Screen: GateScreen }) {
  const { app_background_color } = useTheme();
  const [isAsking, setAsking] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the check runs once, when the screen opens
  useEffect(() => {
    runInBackground(payload, callback, hookPlugin, () => setAsking(true)).catch((err) => {
      checkLogger.error({
        message: `runInBackground has failed, canceling a hook\n${err.message}`,
        data: { err, payload, hookPlugin },
      });
      callback?.({ success: false, payload });
    });
  }, []);

  if (isAsking) return <Screen callback={callback} payload={payload} />;
  return (
    <View style={[layout.waiting, { backgroundColor: app_background_color as string | undefined }]}>
      <Spinner />
    </View>
  );
}

const layout = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
