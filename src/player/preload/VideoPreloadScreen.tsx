/*
 * Runs the preparation of an entry as a screen and hands the outcome to the hook's `callback`. The
 * outer component decides whether it was opened as a hook; the inner one starts the preparation
 * when it mounts and shows a spinner meanwhile. Success goes straight to `callback` with the
 * prepared entry. A failure is kept in local state and flagged in the shared modal context, and
 * `callback` hears of it when OK is pressed, so the opening waits for the viewer.
 */
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '../../core/focus/PressArea';
import type { HookScreenProps } from '../../core/screenHooks/types';
import { useLeave } from '../../core/screenHooks/useLeave';
import { VettoHookModalContext } from '../../core/screenHooks/VettoHookModalContext';
import { populateConfigurationValues } from '../../core/theme/configurationValues';
import { Spinner } from '../../core/theme/Spinner';
import type { PipesEntry } from '../../core/types/feed';
import type { PreloadSettings } from './getEntrySource';
import { getFailure } from './getFailure';
import { logger } from './logger';
import { manifest } from './manifest';
import { preload } from './preload';
import { skipHook } from './skipHook';

/** Prepares an entry before its screen opens. Opened as a normal screen, it has no entry and goes back. */
export function VideoPreloadScreen(props: Partial<HookScreenProps>) {
  const leave = useLeave({});
  const { callback, payload, hookPlugin } = props;
  const isHook = callback && hookPlugin;
  // biome-ignore lint/correctness/useExhaustiveDependencies: checked once, when the screen opens
  useEffect(() => {
    // Leaving changes the navigation, so it waits for this effect instead of happening during
    // render, which gives null in the meantime.
    if (!isHook) leave();
  }, []);
  return isHook ? <Preload callback={callback} payload={payload} hookPlugin={hookPlugin} /> : null;
}

/** Prepares the entry. If that fails, shows the error and cancels the opening when the viewer presses OK. */
function Preload({ callback, payload, hookPlugin }: Omit<HookScreenProps, 'configuration'>) {
  const [failure, setFailure] = useState<ReturnType<typeof getFailure>>();
  const { state, setState } = useContext(VettoHookModalContext);
  const { activity_indicator_color } = populateConfigurationValues(manifest.styles.fields, hookPlugin.styles);

  const prepare = useEffectEvent(async (): Promise<PipesEntry> => {
    // A skipped hook still counts as a success: the entry goes on unchanged and no request is
    // made.
    if (skipHook(hookPlugin.general?.skip_hook_if_extension, payload)) return payload;
    return preload({ entry: payload, config: hookPlugin.data as PreloadSettings | undefined });
  });
  const succeed = useEffectEvent((prepared: PipesEntry) => {
    logger.log('closeHook: Dispatching payload with stream source');
    callback({ success: true, payload: prepared });
  });
  const fail = useEffectEvent((error: unknown) => {
    logger.warning({ message: 'Error preloading video', data: getFailure(error) });
    setFailure(getFailure(error));
    // The existing state is spread first so that its other values survive; only `hasFailed`
    // changes.
    setState({ ...state, hasFailed: true });
  });

  useEffect(() => {
    // Unmounting does not cancel the requests, so this flag drops a late result. Without it, a
    // closed screen could still call `callback`.
    let left = false;
    // Both handlers go to the same `then`, so an error thrown inside `succeed` is not shown as a
    // failed preload, as it would be with a `catch` chained after it.
    prepare().then(
      (prepared) => {
        if (!left) succeed(prepared);
      },
      (error) => {
        if (!left) fail(error);
      },
    );
    return () => {
      left = true;
    };
  }, []);

  // `getFailure` returns an object even for a rejection with null, so a rejection cannot leave the
  // spinner turning.
  if (!failure) {
    return (
      <View style={styles.screen}>
        <Spinner size="large" color={activity_indicator_color as string} />
      </View>
    );
  }
  return (
    <View style={[styles.screen, styles.dark]}>
      <View style={styles.failure}>
        <Text style={[styles.text, styles.message]}>{failure.message}</Text>
        <Text style={[styles.text, styles.code]}>{` Code: ${failure.code}`}</Text>
        <PressArea
          testID="preload-ok"
          style={() => styles.button}
          onPress={() => callback({ success: false, error: null, payload })}
        >
          {() => <Text style={styles.label}>OK</Text>}
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  failure: { position: 'absolute', top: 100, left: 24, right: 24 },
  text: { fontSize: 20, textAlign: 'center', color: 'white' },
  message: { marginBottom: 10 },
  code: { marginBottom: 50 },
  button: { height: 50, borderRadius: 10, justifyContent: 'center', backgroundColor: 'white' },
  label: { fontSize: 20, textAlign: 'center', color: 'black' },
});
