import type { BuiltInConfiguration, RiverRecord, Section } from '../../src/core/types/configuration';

/** Settings of plugins, by identifier. An undefined value removes the demo's setting. */
const pluginSettings: Readonly<Record<string, Section>> = {
  default_theme: {
    loading_spinner_color: undefined,
    modal_bottom_sheet_max_height: 0,
    modal_bottom_sheet_handle: false,
  },
};

/** Settings of screens, by name. */
const screenSettings: Readonly<Record<string, Pick<RiverRecord, 'general' | 'styles'>>> = {
  Player: { styles: { use_video_modal: false } },
  Search: { styles: { search_android_font_size: 40 } },
};

const componentRules: Section = { clear_cache_on_reload: true };

/**
 * Returns the documents of another publisher: the demo's screens and programmes, with other settings. A page
 * gets these documents after `document.cookie = 'posed-publisher=other'`, and a browser test with
 * `openApp({ publisher: 'other' })`.
 */
export const asOtherPublisher = (own: BuiltInConfiguration): BuiltInConfiguration => ({
  ...own,
  layout: { ...own.layout, screens: own.layout.screens?.map(changeScreen) },
  pluginConfigurations: own.pluginConfigurations.map((record) => ({
    ...record,
    configuration_json: {
      ...(record.configuration_json as Section),
      ...pluginSettings[record.plugin.identifier],
    },
  })),
});

function changeScreen(screen: RiverRecord): RiverRecord {
  const { general, styles } = screenSettings[screen.name ?? ''] ?? {};
  return {
    ...screen,
    general: { ...screen.general, ...general },
    styles: { ...screen.styles, ...styles },
    ui_components: screen.ui_components?.map((component) => ({
      ...component,
      rules: { ...component.rules, ...componentRules },
    })),
  };
}
