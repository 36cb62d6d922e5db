/*
 * Draws a two-line button for switching a plugin of the host app. `usePluginSwitch` supplies the
 * current state and the function that changes it; the state picks the texts, and the component's
 * styles pick colours and fonts for the resting and the active look. A press only opens a dialog,
 * and the switch happens from its confirm button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useReportOnMount } from '../../components/common/useReportOnMount';
import { PressArea } from '../../core/focus/PressArea';
import { useTheme } from '../../core/theme/ThemeManager';
import type { Section } from '../../core/types/configuration';
import { useLocalizedStrings } from '../../core/utils/localization';
import { platformSelect } from '../../core/utils/platform';
import { host } from '../../host/host';
import type { UIComponentProps } from '../../screens/river/types';
import { handleStyleType } from './handleStyleType';
import { defaultTexts } from './texts';
import { usePluginSwitch } from './usePluginSwitch';

/** A button that enables or disables a plugin of the host app, after the user has confirmed it. */
export function TogglePlugin({ component, onLoadFinished }: UIComponentProps) {
  const { id, data, styles = {}, localizations } = component;
  const { plugin_identifier } = (data ?? {}) as { plugin_identifier?: string };
  // Hooks must run on each render, so a missing identifier is passed as an empty text here and the
  // button is left out further down.
  const { pluginEnabled, toggle } = usePluginSwitch(plugin_identifier ?? '');
  // The later spread wins: a localized text replaces the default with the same key.
  const texts = { ...defaultTexts, ...useLocalizedStrings({ localizations }) };
  const theme = useTheme();
  // Has to stay above the early return, as hooks may not be skipped. The mount is thus reported
  // even when nothing is drawn.
  useReportOnMount(onLoadFinished);

  // Null removes the whole component. Undefined is different: the row below is still drawn,
  // without a button, and keeps its height.
  if (pluginEnabled === null) return null;

  // The question depends on the state at the time of the press. The cancel button has no handler,
  // so only the confirm button calls `toggle`.
  const confirm = () =>
    host.dialogs.alert(
      texts.confirmation_alert_title ?? '',
      pluginEnabled ? texts.confirmation_alert_to_dissable : texts.confirmation_alert_to_enable,
      [
        { text: texts.confirmation_alert_cancel_button ?? '', style: 'destructive' },
        { text: texts.confirmation_alert_confirm_button ?? '', onPress: toggle },
      ],
    );
  const room = {
    paddingLeft: theme.component_padding_left as number,
    paddingRight: theme.component_padding_right as number,
    paddingBottom: theme.component_margin_bottom as number,
  };
  // The row's style comes first, so the theme's padding is added to it. Without an identifier or a
  // known state only the empty row remains.
  return (
    <View style={[layout.row, room]} testID={String(id)}>
      {plugin_identifier && pluginEnabled !== undefined ? (
        <View style={layout.fill}>
          <PressArea
            testID={String(id)}
            onPress={confirm}
            style={(isActive) => [
              layout.button,
              {
                borderRadius: Number(styles.toggle_button_radius ?? 5),
                backgroundColor: colour(styles, 'toggle_background', isActive),
              },
            ]}
          >
            {(isActive) => (
              <>
                <Text numberOfLines={2} style={letters(styles, 'toggle_title', isActive)}>
                  {pluginEnabled ? texts.plugin_on_key : texts.plugin_off_key}
                </Text>
                <Text numberOfLines={1} style={letters(styles, 'toggle_hint_title', isActive)}>
                  {pluginEnabled
                    ? texts.plugin_hint_description_to_disable
                    : texts.plugin_hint_description_to_enabled}
                </Text>
              </>
            )}
          </PressArea>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Builds the key from element and state: "toggle_title" reads `toggle_title_underlay_color` while
 * active and `toggle_title_color` otherwise.
 */
const colour = (styles: Section, element: string, isActive: boolean) =>
  styles[`${element}_${isActive ? 'underlay_color' : 'color'}`] as string | undefined;

/**
 * tvOS shares the iOS font setting, and other platforms read the Android one.
 */
const FONT = platformSelect({ ios: 'font_ios', tvos: 'font_ios', default: 'font_android' });

/**
 * Only the colour follows the active state. Font and size have one setting per element, such as
 * `toggle_hint_title_text_fontsize`.
 */
const letters = (styles: Section, element: string, isActive: boolean) => ({
  textAlign: 'center' as const,
  color: colour(styles, element, isActive),
  fontFamily: styles[`${element}_text_${FONT}`] as string | undefined,
  fontSize: handleStyleType(styles[`${element}_text_fontsize`]) as number | undefined,
});

/**
 * The height includes the padding: with a bottom padding of 10, the button is 60 high.
 */
const layout = StyleSheet.create({
  row: { flexDirection: 'row', height: 70 },
  fill: { flex: 1 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
