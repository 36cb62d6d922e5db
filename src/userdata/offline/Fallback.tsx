/*
 * Turns the plugin's settings and texts into the props of ErrorScreen. The component collects the
 * enabled buttons first, then takes the labels and styles from the same flat settings object. The
 * helpers build setting names from a prefix, such as text_label_1 or button, so a prefix here has
 * to match the keys that the manifest defines.
 */
import { clamp } from 'es-toolkit';
import type { ImageStyle, TextStyle } from 'react-native';
import { textTransform } from '../../cells/engine/cellUtils';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useStoreState } from '../../core/store/bindings';
import { useTheme } from '../../core/theme/ThemeManager';
import type { Section } from '../../core/types/configuration';
import { ErrorScreen, type ErrorScreenButton, type ErrorScreenStyles } from './ErrorScreen';
import { boxStyle, lettersStyle } from './textStyle';
import { useOfflineExperienceConfiguration } from './useOfflineExperienceConfiguration';

/** Says that the screen needs a connection, and offers a retry and the offline home screen. */
export function Fallback({ onRetry }: { onRetry: () => void }) {
  const { configurationFields: settings, localizations: texts } = useOfflineExperienceConfiguration();
  const { replace } = useNavigation();
  const theme = useTheme();
  // Stays undefined if no river has home_offline set to exactly true, and the second button is
  // then left out.
  const offlineHome = useStoreState(({ rivers }) =>
    Object.values(rivers).find(({ home_offline }) => home_offline === true),
  );
  // A missing text goes to the transform as an empty string, so the button still appears, but
  // without a caption.
  const label = (key: string) =>
    String(textTransform(settings.button_label_text_transform as string, texts[key] ?? ''));

  const buttons: ErrorScreenButton[] = [];
  if (settings.button_1_toggle) {
    buttons.push({ text: label('offline_fallback_screen_retry_button_label'), onPress: onRetry });
  }
  // The setting alone is not enough, because replace needs a river to open.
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

/**
 * A switched-off label gives null, not an empty string. For text_label_1 it reads
 * text_label_1_toggle and text_label_1_text_transform.
 */
const labelText = (settings: Section, label: string, text = '') =>
  settings[`${label}_toggle`]
    ? String(textTransform(settings[`${label}_text_transform`] as string, text))
    : null;

/**
 * Keeps the configured number between 1 and 2: a setting of 5 gives 2, and 0 gives 1.
 */
const labelLines = (settings: Section, label: string) =>
  clamp(settings[`${label}_number_of_lines`] as number, 1, 2);

function screenStyles(settings: Section, themeBackground: string | undefined): Partial<ErrorScreenStyles> {
  // While the toggle is off, the width is undefined and sets no limit, even if a number is stored.
  const width = settings.offline_fallback_screen_max_content_width_toggle
    ? (settings.offline_fallback_screen_max_content_width as number)
    : undefined;
  // The fixed members come after the spreads, so settings cannot override them. Hidden overflow
  // lets the corner radius clip the label's background too.
  const labelStyle = (label: string): TextStyle => ({
    ...boxStyle(settings, label),
    ...lettersStyle(settings, label),
    textAlign: 'center',
    overflow: 'hidden',
  });

  // The screen colour uses || and not ??, so an empty setting also falls back to the theme's
  // background.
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
