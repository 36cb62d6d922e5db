import { StyleSheet, Text, View } from 'react-native';
import type { NavigationSource } from '../../src/core/navigation/NavigationContext';
import { useNavigationSource } from '../../src/core/navigation/useNavigation';
import { exportPlugin } from '../../src/core/plugins/registry';
import type { HookCallback, HookScreenProps } from '../../src/core/screenHooks/types';
import { appStore } from '../../src/core/store/appStore';
import { loadAppContext } from '../../src/core/store/context';
import type { RiverRecord } from '../../src/core/types/configuration';

declare global {
  interface Window {
    appNavigation?: NavigationSource;
  }
}

/** Runs in the app's page: adds the plugins below, and changes screens of the layout, given by name. */
export function installTestPlugins(changes: Readonly<Record<string, Partial<RiverRecord>>> = {}): void {
  const { plugins, rivers } = appStore.getState();
  if (Object.keys(rivers).length === 0) {
    whenScreensCome(() => installTestPlugins(changes));
    return;
  }
  const screens = Object.values(rivers).map((river) => ({ ...river, ...changes[river.name ?? ''] }));
  appStore.dispatch(loadAppContext('plugins')([...plugins, gate, check, reporter, broken]));
  appStore.dispatch(loadAppContext('rivers')({ screens }));
}

function whenScreensCome(install: () => void): void {
  const stop = appStore.subscribe(() => {
    if (Object.keys(appStore.get('rivers')).length === 0) return;
    stop();
    install();
  });
}

/** A hook with a screen: the user has to tap before the guarded screen opens. */
const gate = exportPlugin('Gate', { Component: Gate, presentFullScreen: true }, 'general', 'gate');
/** A hook without a screen. It takes a second. */
const check = exportPlugin(
  'Check',
  { run: (_: unknown, callback: HookCallback) => setTimeout(() => callback({ success: true }), 1000) },
  'general',
  'check',
);
/** Makes the app's navigator available to the tests, as `window.appNavigation`. */
const reporter = exportPlugin('Reporter', { useScreenHook: useReporter }, 'general', 'reporter');
/** A screen that throws when it renders. */
const broken = exportPlugin('Broken', { Component: BrokenScreen }, 'general', 'broken');

function Gate({ callback }: HookScreenProps) {
  return (
    <View style={styles.gate}>
      <Text onPress={() => callback({ success: true })}>I am a grown-up</Text>
    </View>
  );
}

function BrokenScreen(): never {
  throw new Error('This screen cannot be drawn');
}

function useReporter() {
  window.appNavigation = useNavigationSource();
}

const styles = StyleSheet.create({
  gate: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
