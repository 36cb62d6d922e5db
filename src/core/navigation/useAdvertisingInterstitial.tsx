/*
 * Opens the app-wide modal with the advertising plugin when the current screen's data names an
 * interstitial and the plugin is present. The plugin receives the screen's data as its payload and
 * `dismissModal` as its callback, which is how the modal gets closed.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { whenDrawn } from '../late/whenDrawn';
import { usePlugin } from '../plugins/usePlugin';
import type { RiverRecord } from '../types/configuration';
import { reportedPlatform } from '../utils/platform';
import { useNavigation } from './useNavigation';

const InterstitialCover = whenDrawn(async () => (await import('./InterstitialCover')).InterstitialCover);

const ADVERTISING_PLUGIN = 'google-admob-ads-lm';

/** Shows the advertising plugin above every screen that has an interstitial, until the plugin calls back. */
export function useAdvertisingInterstitial(): void {
  const { currentRoute, screenData, openModal, dismissModal } = useNavigation();
  const hookPlugin = usePlugin(ADVERTISING_PLUGIN);
  const { advertising } = (screenData ?? {}) as Partial<RiverRecord>;
  // Kept as a boolean because the effect depends on it: a plugin that becomes available later
  // still triggers the opening, while a new plugin object with the same outcome doesn't open the
  // modal again.
  const isCovered = Boolean(hookPlugin && advertising?.interstitial_ad_unit_id);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each screen
  useEffect(() => {
    if (!isCovered) return;
    openModal({
      item: {},
      options: {
        ModalContainer: reportedPlatform === 'ios' ? View : InterstitialCover,
        pointerEvents: 'none',
      },
      props: {
        screenType: 'hooks',
        screenData: { payload: screenData, callback: dismissModal, hookPlugin },
      },
    });
  }, [currentRoute, screenData?.id, isCovered]);
}
