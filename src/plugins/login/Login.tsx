import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { HookScreenProps } from '../../core/screenHooks/types';
import type { ScreenPluginProps } from '../../screens/river/types';
import { LoginFlowScreen } from './LoginFlowScreen';
import { LoginHookScreen } from './LoginHookScreen';
import { useLoginFlow } from './useLoginFlow';

/**
 * The login page. With a `callback` it runs as a hook, before a screen that requires a login. Without a
 * `callback` it is an ordinary screen, which also logs the user out.
 */
export function Login(props: ScreenPluginProps) {
  const flow = useLoginFlow(props);
  const isFullScreen = props.callback || flow.general?.allow_screen_plugin_presentation;
  return (
    <SafeAreaView
      edges={isFullScreen ? ['top', 'left', 'right'] : ['left', 'right']}
      style={[layout.fill, { backgroundColor: flow.screenStyles.background_color }]}
    >
      {props.callback ? (
        <LoginHookScreen {...(props as unknown as HookScreenProps)} flow={flow} />
      ) : (
        <LoginFlowScreen flow={flow} />
      )}
    </SafeAreaView>
  );
}

const layout = StyleSheet.create({ fill: { flex: 1 } });
