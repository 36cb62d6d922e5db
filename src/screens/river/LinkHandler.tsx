import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SESSION_NAMESPACE, sessionStorage } from '../../core/bridge/storage';
import { useNavigation } from '../../core/navigation/useNavigation';
import { findPluginByIdentifier } from '../../core/plugins/lookup';
import { useStoreState } from '../../core/store/bindings';
import type { PipesEntry } from '../../core/types/feed';
import { inflateString } from '../../core/utils/inflateString';
import { componentsLogger } from '../../core/utils/logger';
import { host } from '../../host/host';

const logger = componentsLogger.addSubsystem('LinkHandler');

const WEB_VIEW_SCREEN = 'webview_screen_lm';

/** The device details in a support mail: the label in the mail -> the key in the session storage. */
const DEVICE_DETAILS = {
  OS: 'os_type',
  Platform: 'platform',
  Version: 'version_name',
  UUID: 'uuid',
};

/** Opens a web link in the layout's web view screen, if there is one. Other links open outside the app. */
export function LinkHandler({ screenData }: { screenData: unknown }) {
  const entry = screenData as PipesEntry | undefined;
  const target = useOpenableTarget(entry);
  const WebView = useWebViewScreen();

  if (!target) return null;
  return WebView && /^https?:/i.test(target) ? (
    <WebView screenData={entry} />
  ) : (
    <OutsideLink target={target} />
  );
}

/** Closes the screen at once, so that a user who returns to the app sees where the link was tapped. */
function OutsideLink({ target }: { target: string }) {
  const { goBack } = useNavigation();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the link must open only once
  useEffect(() => {
    setTimeout(() => {
      host.linking
        .openURL(target)
        .catch((error: unknown) => logger.warning({ message: 'Could not open a link', error }));
    }, 1);
    goBack();
  }, []);

  return (
    <View style={styles.leaving}>
      <ActivityIndicator size="large" color="#00ff00" />
    </View>
  );
}

/** Returns the link's address after the device has confirmed that it can open the address. */
function useOpenableTarget(entry: PipesEntry | undefined): string | undefined {
  const [target, setTarget] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: checks the link only on mount
  useEffect(() => {
    const href = entry?.type?.value === 'link' ? entry.link?.href : undefined;
    if (!href) return;
    const check = async () => {
      const address = href.startsWith('mailto') ? await fillDeviceDetails(href) : href;
      if (await host.linking.canOpenURL(address)) setTarget(address);
    };
    check().catch((error: unknown) => logger.warning({ message: 'Could not check a link', error }));
  }, []);
  return target;
}

async function fillDeviceDetails(address: string): Promise<string> {
  const session = (await sessionStorage.getAllItems(SESSION_NAMESPACE)) as Record<string, unknown> | null;
  const lines = Object.entries(DEVICE_DETAILS).map(([label, key]) => `${label}: ${session?.[key] ?? ''}`);
  return inflateString({ string: address, data: { deviceInfo: encodeURIComponent(lines.join('\n')) } });
}

function useWebViewScreen(): ComponentType<{ screenData: unknown }> | undefined {
  const hasScreen = useStoreState(({ rivers }) =>
    Object.values(rivers).some(({ type }) => type === WEB_VIEW_SCREEN),
  );
  const plugins = useStoreState((state) => state.plugins);
  const module = hasScreen ? findPluginByIdentifier(WEB_VIEW_SCREEN, plugins)?.module : undefined;
  return ((module as { Component?: unknown })?.Component ?? module) as ReturnType<typeof useWebViewScreen>;
}

const styles = StyleSheet.create({
  leaving: { flex: 1, justifyContent: 'center', backgroundColor: 'transparent' },
});
