import type { DataSourceRecord } from '../../core/types/configuration';
import { type ComponentDraft, component } from '../build';
import { colours, fonts } from '../look';

/** A button with which parents switch the host's analytics on or off. */
export const usageFigures: ComponentDraft = component('lumeno-toggle-plugin-lifecycle', {
  data: { plugin_identifier: 'firebase' } as DataSourceRecord,
  styles: {
    toggle_background_color: colours.card,
    toggle_background_underlay_color: colours.blue,
    toggle_button_radius: 22,
    toggle_title_color: colours.ink,
    toggle_title_underlay_color: colours.card,
    toggle_title_text_fontsize: 16,
    toggle_title_text_font_ios: fonts.title,
    toggle_title_text_font_android: fonts.title,
    toggle_hint_title_color: colours.softInk,
    toggle_hint_title_underlay_color: colours.card,
    toggle_hint_title_text_fontsize: 14,
    toggle_hint_title_text_font_ios: fonts.text,
    toggle_hint_title_text_font_android: fonts.text,
  },
  localizations: {
    en: {
      plugin_on_key: 'We count what is watched',
      plugin_off_key: 'Nothing is counted',
      plugin_hint_description_to_disable: 'Tap to stop that',
      plugin_hint_description_to_enabled: 'Tap to help us choose new films',
      confirmation_alert_title: 'Usage figures',
      confirmation_alert_to_dissable: 'Stop counting what is watched on this device?',
      confirmation_alert_to_enable: 'Count what is watched on this device?',
    },
  },
});
