/*
 * Turns a river's published styles and general settings into typed values with defaults. Tables
 * map the name of a setting to a converter, and `readConfiguration` runs these converters over the
 * merged values. The result type is derived from the tables, so an entry added to `SETTINGS` also
 * appears in `TabsConfiguration`.
 */
import type { RiverRecord } from '../../../core/types/configuration';
import { isEmptyOrNil } from '../../../core/utils/empty';
import { isTV, platformSelect } from '../../../core/utils/platform';

type Cast<T> = (value: unknown) => T;

/** Returns the default for an empty value, and for a text where a number is expected. */
const castOrDefault =
  <T, Default extends T | undefined>(cast: Cast<T>, initial: Default): Cast<T | Default> =>
  (value) => {
    // The value is checked before and after the conversion. The text 'high' passes the first check
    // but becomes NaN, which the second one replaces, so `tab_bar_elevation` reads 4. A published
    // 0 passes both and stays 0.
    const read = isEmptyOrNil(value) ? initial : cast(value);
    return isEmptyOrNil(read) ? initial : read;
  };

/**
 * Changes the type only: a value that is not a string passes through as it is.
 */
const unchanged: Cast<string> = (value) => value as string;

const text = (initial: string) => castOrDefault(String, initial);
const number = (initial: number) => castOrDefault(Number, initial);
/**
 * `Boolean` makes every non-empty text true, even 'false', so switching a setting off takes a real
 * `false`.
 */
const toggle = (initial: boolean) => castOrDefault(Boolean, initial);
const colour = (initial: string) => castOrDefault(unchanged, initial);
/**
 * Has no default, so a reader can tell a missing size from a published 0.
 */
const size = castOrDefault(Number, undefined);

const SETTINGS = {
  target: castOrDefault(String, undefined),
  target_screen_switch: toggle(false),
  display_mode: text('fractional'),
  display_mode_tab_width: number(80),
  display_mode_tabs_alignment: text('center'),
  text_label_text_transform: text('default'),
  tab_bar_background_color: colour('rgba(255, 255, 255, 1)'),
  tab_bar_elevation: number(4),
  tab_bar_shadow_color: colour('rgba(0, 0, 0, 0.10)'),
  tab_bar_shadow_offset_height: number(4),
  tab_bar_shadow_radius: number(8),
  tab_bar_padding_horizontal: number(0),
  tab_bar_padding_top: number(0),
  tab_bar_padding_bottom: number(0),
  tab_bar_gutter: number(0),
  tab_cell_background_color_default: colour('rgba(255, 255, 255, 0)'),
  tab_cell_background_color_active: colour('rgba(255, 255, 255, 0)'),
  tab_cell_padding_top: number(14),
  tab_cell_padding_bottom: number(14),
  tab_cell_padding_right: number(10),
  tab_cell_padding_left: number(10),
  tab_cell_indicator_height: number(4),
  tab_cell_indicator_color: colour('rgba(0, 125, 255, 1)'),
  sticky_tab_bar: toggle(true),
  components_container_background_color: castOrDefault(unchanged, undefined),
  components_container_padding_top: size,
  components_container_padding_bottom: size,
  components_container_padding_left: size,
  components_container_padding_right: size,
  tablet_theme: toggle(false),
  tablet_components_container_padding_top: size,
  tablet_components_container_padding_bottom: size,
  tablet_components_container_padding_left: size,
  tablet_components_container_padding_right: size,
};

type TabState = 'active' | 'default';
const LABEL_COLOURS = { active: 'rgba(0, 125, 255, 1)', default: 'rgba(167, 167, 167, 1)' };
/**
 * Part of the names under which label settings are published: tvOS shares the iOS names, and other
 * platforms use the Android ones.
 */
const LETTERS = platformSelect({ ios: 'ios', tvos: 'ios', default: 'android' });

/** The font settings of a tab's label, with the defaults of the running platform. */
const LABEL_SETTINGS = {
  font_family: castOrDefault(String, undefined),
  font_size: number(isTV() ? 30 : 13),
  line_height: number(isTV() ? 40 : 16),
  letter_spacing: number(LETTERS === 'ios' ? -0.4 : 0),
};

/**
 * Gives each key the return type of its own converter. `Object.fromEntries` loses that link, hence
 * the cast in `read`.
 */
type Read<Table extends Record<string, Cast<unknown>>> = {
  readonly [Key in keyof Table]: ReturnType<Table[Key]>;
};

/** Reads the screen's settings. A general setting replaces a style with the same name. */
export function readConfiguration({ styles, general }: Pick<RiverRecord, 'styles' | 'general'>) {
  // The later spread wins even with an empty value: a general null hides a style of '8', and the
  // setting falls back to its default.
  const values = { ...styles, ...general };
  // The prefix serves the lookup and is left out of the result: with `text_label_active_ios_`, the
  // value of `text_label_active_ios_font_size` is returned as `font_size`.
  const read = <Table extends Record<string, Cast<unknown>>>(table: Table, prefix = ''): Read<Table> =>
    Object.fromEntries(
      Object.entries(table).map(([key, convert]) => [key, convert(values[prefix + key])]),
    ) as Read<Table>;
  const label = (state: TabState) =>
    read({ ...LABEL_SETTINGS, font_color: colour(LABEL_COLOURS[state]) }, `text_label_${state}_${LETTERS}_`);

  return { ...read(SETTINGS), labels: { active: label('active'), default: label('default') } };
}
export type TabsConfiguration = ReturnType<typeof readConfiguration>;
