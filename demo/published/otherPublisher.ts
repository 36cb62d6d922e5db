import type {
  BuiltInConfiguration,
  LayoutDocument,
  RiverRecord,
  Section,
} from '../../src/core/types/configuration';

/** Settings of plugins, by identifier. An undefined value removes the demo's setting. */
const pluginSettings: Readonly<Record<string, Section>> = {
  default_theme: {
    loading_spinner_color: undefined,
    modal_bottom_sheet_max_height: 0,
    modal_bottom_sheet_handle: false,
  },
  LumenoPlayerPlugin: { samsung_tv_video_player_title_font_size: 120 },
};

/** Settings of screens, by name. */
const screenSettings: Readonly<Record<string, Pick<RiverRecord, 'general' | 'styles'>>> = {
  Player: { styles: { use_video_modal: false } },
  Search: { styles: { search_android_font_size: 40 } },
  'Log in': { general: { login_completion_action: 'go_home' } },
  'Parental gate': {
    general: {
      challenge_text_font_size: '',
      keypad_font_size: '',
      keypad_width: '',
      keypad_border_width: '',
    },
  },
};

/** Styles of components, by identifier. */
const componentStyles: Readonly<Record<string, Section>> = {
  'lumeno-user-account-ui-component': { button_1_width: '50%' },
};

const componentRules: Section = { clear_cache_on_reload: true };

/**
 * Returns the documents of another publisher: the demo's screens and programmes, with other settings. A page
 * gets these documents after `document.cookie = 'posed-publisher=other'`, and a browser test with
 * `openApp({ publisher: 'other' })`.
 */
export const asOtherPublisher = (own: BuiltInConfiguration): BuiltInConfiguration => ({
  ...own,
  layout: changeLayout(own.layout),
  tabletLayout: changeLayout(own.tabletLayout),
  pluginConfigurations: own.pluginConfigurations.map((record) => ({
    ...record,
    configuration_json: {
      ...(record.configuration_json as Section),
      ...pluginSettings[record.plugin.identifier],
    },
  })),
});

const changeLayout = (layout: LayoutDocument): LayoutDocument => ({
  ...layout,
  screens: layout.screens?.map(changeScreen),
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
      styles: { ...component.styles, ...componentStyles[component.component_type ?? ''] },
    })),
  };
}
