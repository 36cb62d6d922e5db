/*
 * Turns the loosely typed settings of a river into the typed object that the gate's styles,
 * question and keys are built from. Small readers do the conversion: `value` passes a setting on
 * unchanged, `number` and `size` convert it and supply defaults, and `letters`, `line` and
 * `message` build on each other to read groups of settings that share a name prefix. A missing
 * river gives the defaults throughout.
 */
import type { RiverRecord, Section } from '../../core/types/configuration';
import { reportedPlatform } from '../../core/utils/platform';

type Texts = Readonly<Record<string, string>>;
/**
 * Derived from the return value, so a setting added below reaches the type without a second edit.
 */
export type GateStyles = ReturnType<typeof getCustomPluginData>;

/**
 * Part of the setting's key, not a font name. Platforms other than iOS read the Android key.
 */
const FONT = reportedPlatform === 'ios' ? 'font_ios' : 'font_android';

const getPluginData = (river: RiverRecord | undefined): Section => ({ ...river?.general });

/** Reads the gate's styles and texts from its screen in the layout. */
export function getCustomPluginData(river: RiverRecord | undefined, texts: Texts) {
  const data = getPluginData(river);
  const value = (key: string) => data[key] as string | undefined;
  // Null or missing gives `initial`, and so does text that is no number, such as "many". "80"
  // gives 80 and "" gives 0. Negative values pass, so a caller that needs a range must limit them
  // itself.
  const number = (key: string, initial: number) => {
    const read = Number(data[key] ?? initial);
    return Number.isNaN(read) ? initial : read;
  };
  /** For letters and keys: an empty setting counts as 0, and nobody could read or press them at that size. */
  const size = (key: string, initial: number) => number(key, initial) || initial;
  const letters = (name: string) => ({
    font: value(`${name}_${FONT}`),
    fontSize: size(`${name}_font_size`, 20),
    color: value(`${name}_font_color`),
  });
  // Expects the margin under `<name>_margin`. The answer's margin has a different key, which is
  // why `mathAnswer` uses `letters` and reads its own.
  const line = (name: string) => ({ ...letters(name), bottomMargin: number(`${name}_margin`, 16) });
  // The text comes from the localizations under the same name as the style settings. Only a
  // missing text becomes "No Data"; an empty one stays empty.
  const message = (name: string) => ({
    ...line(name),
    text: updateString(texts[name] ?? 'No Data', value(`${name}_transform`)),
  });

  return {
    instructionsStyle: message('instructions_text'),
    backgroundStyle: {
      type: value('background_type') ?? 'Color',
      image: value('background_image'),
      color: value('background_color'),
    },
    closeButtonStyle: { image: value('close_button_image'), position: value('close_button_position') },
    errorMessage: message('error_message_text'),
    challenge: {
      ...line('challenge_text'),
      transform: value('challenge_text_transform'),
      isUseDigits: Boolean(data.is_use_digits),
      maximalMultiplier: number('maximal_multiplier', 1),
    },
    mathAnswer: {
      ...letters('math_answer_text'),
      underlineColor: value('math_answer_underline_color'),
      underlineHeight: number('math_answer_underline_height', 5),
      bottomMargin: number('math_answer_margin_bottom', 16),
    },
    deleteIconURL: value('delete_icon_image'),
    keypad: {
      font: value(`keypad_${FONT}`),
      fontSize: size('keypad_font_size', 20),
      defaultColor: value('keypad_default_color'),
      defaultBackground: value('keypad_default_background_color'),
      activeColor: value('keypad_active_color'),
      activeBackground: value('keypad_active_background_color'),
      defaultBorderColor: value('keypad_default_border_color'),
      activeBorderColor: value('keypad_active_border_color'),
      borderWidth: number('keypad_border_width', 2),
      keypadCornerRadius: number('keypad_corner_radius', 34),
      keyPadMargin: number('keypad_margin', 8),
      keyPadWidth: size('keypad_width', 65),
    },
  };
}

/**
 * The names are matched exactly, so an unknown or missing transform leaves the text as it is.
 */
export function updateString(text: string, transform: string | undefined): string {
  switch (transform) {
    case 'Uppercase':
      return text.toUpperCase();
    case 'Lowercase':
      return text.toLowerCase();
    case 'Capitalize':
      return text.replace(/^[a-z]/, (letter) => letter.toUpperCase());
    default:
      return text;
  }
}
