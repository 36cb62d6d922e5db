import { clamp } from 'es-toolkit';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { ImageStyle, TextStyle } from 'react-native';
import { textTransform } from '../../cells/engine/cellUtils';
import type { HookScreenData } from '../../core/hooks/types';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useConnectionInfo } from '../../core/network/NetworkStatus';
import { useStoreState } from '../../core/store/bindings';
import { useTheme } from '../../core/theme/ThemeManager';
import type { Section } from '../../core/types/configuration';
import { ErrorScreen, type ErrorScreenButton, type ErrorScreenStyles } from './ErrorScreen';
import { boxStyle, lettersStyle } from './textStyle';
import { useOfflineExperienceConfiguration } from './useOfflineExperienceConfiguration';
import type { OfflineFlags } from './useOfflineNavigation';

/** A screen's record, an entry, or what a hook's screen is opened with. */
type ShownScreen = OfflineFlags & Partial<Pick<HookScreenData, 'hookPlugin'>>;

interface Props {
  readonly screenData: ShownScreen;
  readonly children?: ReactNode;
}

/** Covers a screen that was opened without a connection and needs one. */
export function OfflineFallbackScreen({ screenData, children }: Props) {
  const online = useConnectionInfo(true);
  const [isShown, hide] = useFallback(screenData, online);
  return isShown ? <Fallback onRetry={() => online && hide()} /> : children;
}

/** It never comes back once hidden, and a returning connection leaves it to the retry button. */
function useFallback(screenData: ShownScreen, online: boolean | null) {
  const isUsable = online === true || supportsOffline(screenData);
  const [isShown, setIsShown] = useState(!isUsable);
  const awaitsFirstReport = useRef(online === null);
  const hide = () => setIsShown(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for another screen only
  useEffect(() => {
    if (isUsable) setIsShown(false);
  }, [screenData.id]);

  useEffect(() => {
    if (online === null) return;
    // nothing was missing: the screen was opened before the host could tell
    if (awaitsFirstReport.current && online) setIsShown(false);
    awaitsFirstReport.current = false;
  }, [online]);

  return [isShown, hide] as const;
}

const supportsOffline = ({ supports_offline, home_offline, extensions, hookPlugin }: ShownScreen) =>
  Boolean(
    supports_offline || home_offline || extensions?.supports_offline || hookPlugin?.module.worksOffline,
  );

function Fallback({ onRetry }: { onRetry: () => void }) {
  const { configurationFields: settings, localizations: texts } = useOfflineExperienceConfiguration();
  const { replace } = useNavigation();
  const theme = useTheme();
  const offlineHome = useStoreState(({ rivers }) =>
    Object.values(rivers).find(({ home_offline }) => home_offline === true),
  );
  const label = (key: string) =>
    String(textTransform(settings.button_label_text_transform as string, texts[key] ?? ''));

  const buttons: ErrorScreenButton[] = [];
  if (settings.button_1_toggle) {
    buttons.push({ text: label('offline_fallback_screen_retry_button_label'), onPress: onRetry });
  }
  if (settings.button_2_toggle && offlineHome) {
    const onPress = () => replace(offlineHome);
    buttons.push({ text: label('offline_fallback_screen_action_button_label'), onPress });
  }

  return (
    <ErrorScreen
      title={labelText(settings, 'text_label_1', texts.offline_fallback_screen_title)}
      titleProps={{ numberOfLines: labelLines(settings, 'text_label_1') }}
      message={labelText(settings, 'text_label_2', texts.offline_fallback_screen_message)}
      messageProps={{ numberOfLines: labelLines(settings, 'text_label_2') }}
      asset={settings.offline_fallback_screen_asset as string}
      assetEnabled={settings.offline_fallback_screen_asset_toggle as boolean}
      buttons={buttons}
      styles={screenStyles(settings, theme?.app_background_color as string | undefined)}
    />
  );
}

const labelText = (settings: Section, label: string, text = '') =>
  settings[`${label}_toggle`]
    ? String(textTransform(settings[`${label}_text_transform`] as string, text))
    : null;

const labelLines = (settings: Section, label: string) =>
  clamp(settings[`${label}_number_of_lines`] as number, 1, 2);

function screenStyles(settings: Section, themeBackground: string | undefined): Partial<ErrorScreenStyles> {
  const width = settings.offline_fallback_screen_max_content_width_toggle
    ? (settings.offline_fallback_screen_max_content_width as number)
    : undefined;
  const labelStyle = (label: string): TextStyle => ({
    ...boxStyle(settings, label),
    ...lettersStyle(settings, label),
    textAlign: 'center',
    overflow: 'hidden',
  });

  return {
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: (settings.offline_fallback_screen_background_color as string) || themeBackground,
    },
    component: { alignItems: 'center', maxWidth: width },
    asset: {
      ...(boxStyle(settings, 'asset') as ImageStyle),
      width: settings.offline_fallback_screen_asset_width as number,
      height: settings.offline_fallback_screen_asset_height as number,
    },
    title: labelStyle('text_label_1'),
    message: labelStyle('text_label_2'),
    button: {
      ...boxStyle(settings, 'button'),
      minHeight: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: settings.button_border_width as number,
      borderColor: settings.button_border_color as string,
    },
    focusedButton: {
      backgroundColor: settings.button_focused_background_color as string,
      borderColor: settings.button_focused_border_color as string,
    },
    buttonText: lettersStyle(settings, 'button_label'),
    focusedText: { color: settings.button_label_focused_font_color as string },
  };
}
