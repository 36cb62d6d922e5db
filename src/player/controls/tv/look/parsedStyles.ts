/*
 * Turns the player configuration into one style sheet for the controls. Settings are read through
 * platformValue, and empty ones get default values; a few helpers build the parts that several
 * styles share. PlayerControls passes the result down, and the components lay these styles over
 * their own layout styles.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ifEmptyUseFallback } from '../../../../cells/engine/cellUtils';
import { readColour } from '../../../../core/theme/configurationValues';
import { toNumber } from '../../../../core/utils/numbers';
import { platformSelect } from '../../../../core/utils/platform';
import { platformValue } from '../../../../core/utils/platformValue';
import type { PlayerConfiguration } from '../../../core/types';

const LIGHT = 'rgba(239, 239, 239, 1)';
const DARK = 'rgba(16, 16, 16, 1)';
/**
 * The same colour as DARK with no opacity, so that the default menu gradients fade out without a
 * change of tint.
 */
const CLEAR_DARK = 'rgba(16, 16, 16, 0)';

/** Only these platforms have font settings for title, summary and time. */
const TEXT_PREFIX = platformSelect({ lg_tv: 'lg_tv', samsung_tv: 'samsung_tv', android_tv: 'android_tv' });

/**
 * Derived from the function's result, so a style added below is known to all components without a
 * second declaration.
 */
export type ControlStyles = ReturnType<typeof parsedStyles>;

/** The styles of the controls, read from the configuration. Missing settings get default values. */
export function parsedStyles(configuration: PlayerConfiguration) {
  const read = (key: string) => platformValue(configuration, key);
  // T comes from the fallback and is only a cast: the compiler does not check what the
  // configuration really holds.
  const value = <T>(key: string, fallback: T): T => ifEmptyUseFallback(read(key), fallback) as T;
  // With the prefix "lg_tv", the name "player_time" reads "lg_tv_player_time_font_size". Without a
  // prefix no font family is set and the default size applies, as it also does when the number
  // read is 0 or missing.
  const text = (name: string, size: number): TextStyle => ({
    fontFamily: TEXT_PREFIX && ((read(`${TEXT_PREFIX}_${name}_font_family`) as string) || undefined),
    fontSize: (TEXT_PREFIX && toNumber(read(`${TEXT_PREFIX}_${name}_font_size`))) || size,
  });
  // Unlike the function above, this one reads its keys without TEXT_PREFIX.
  const menuText = (name: string, size: number, lineHeight: number): TextStyle => ({
    fontFamily: value(`${name}_font_family`, 'Roboto-Bold'),
    fontSize: value(`${name}_font_size`, size),
    lineHeight: value(`${name}_line_height`, lineHeight),
    letterSpacing: value(`${name}_letter_spacing`, 0),
  });
  // Selected and unselected rows share these font settings, so a selection does not change the
  // size of the text.
  const item = menuText('menu_item', 25, 40);
  // The border has the same width with and without focus, and only its colour changes. The content
  // of a row therefore does not move when focus arrives.
  const itemBox: ViewStyle = {
    borderWidth: value('menu_item_border_thickness', 4),
    borderRadius: value('menu_item_border_radius', 5),
  };
  // The opacity must be set here, because Button puts this style over the general one, whose
  // opacity of 0.5 would otherwise remain.
  const closeButton: ViewStyle = {
    opacity: 1,
    borderWidth: value('close_border_thickness', 4),
    backgroundColor: value('close_background_color', DARK),
  };
  // Without a usable colour the overlay is transparent, so what lies behind the panel stays
  // visible for audio.
  const audioBackground = readColour(read('audio_player_background_color'));

  // In both menu gradients the start colour belongs to the outer edge. CSS gradients run downwards
  // by default, so the bottom one takes its end colour first.
  return StyleSheet.create({
    overlay: { backgroundColor: value('overlay_color', 'rgba(0, 0, 0, 0.5)') },
    audioOverlay: { backgroundColor: ifEmptyUseFallback(audioBackground, 'rgba(0, 0, 0, 0)') },
    title: {
      ...text('video_player_title', 64),
      fontWeight: 'bold',
      color: value('player_title_color', LIGHT),
    },
    summary: { ...text('video_player_summary', 30), color: value('player_summary_color', LIGHT) },
    time: text('player_time', 20),
    progress: { backgroundColor: value('progress_bar_background_color', LIGHT) },

    button: {
      opacity: 0.5,
      borderWidth: 2,
      borderColor: value('button_border_color', LIGHT),
      backgroundColor: value('button_background_color', 'rgba(255, 255, 255, 0)'),
    },
    buttonFocused: {
      borderWidth: 2,
      borderColor: value('button_focused_border_color', LIGHT),
      backgroundColor: value('button_focused_background_color', LIGHT),
    },
    closeButton: { ...closeButton, borderColor: 'transparent' },
    closeButtonFocused: { ...closeButton, borderColor: value('close_border_color', LIGHT) },

    menu: { backgroundColor: value('menu_background_color', DARK) },
    menuHeader: {
      ...menuText('menu_header', 30, 60),
      fontWeight: 'bold',
      color: value('menu_header_font_color', LIGHT),
    },
    listItem: { ...itemBox, borderColor: value('menu_item_border_default_color', 'rgba(0, 0, 0, 0)') },
    listItemActive: { ...itemBox, borderColor: value('menu_item_border_selected_color', LIGHT) },
    listItemText: {
      ...item,
      fontWeight: '500',
      color: value('menu_item_default_font_color', 'rgba(239, 239, 239, 0.5)'),
    },
    listItemTextSelected: {
      ...item,
      fontWeight: '500',
      color: value('menu_item_selected_font_color', LIGHT),
    },
    topOverlay: gradient(
      value('menu_top_gradient_start_color', DARK),
      value('menu_top_gradient_end_color', CLEAR_DARK),
    ),
    bottomOverlay: gradient(
      value('menu_bottom_gradient_end_color', CLEAR_DARK),
      value('menu_bottom_gradient_start_color', DARK),
    ),
  });
}

/** A gradient background, which only browsers support. On other platforms the list ends at a hard edge. */
const gradient = (from: string, to: string): ViewStyle =>
  platformSelect({
    web: { backgroundImage: `linear-gradient(${from}, ${to})` } as ViewStyle,
    default: {},
  });
