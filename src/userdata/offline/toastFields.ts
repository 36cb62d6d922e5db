/*
 * Builds manifest fields from short descriptions: field serves the connection bar's settings, and
 * textFields turns a map of texts into text inputs. The manifest groups toastFields as they are,
 * but merges toastTexts with its own texts before it converts them together.
 */
import { TEXT_TRANSFORMS } from '../../core/manifest/cellLabelRows';
import type { ManifestField } from '../../core/manifest/types';

const WHITE = 'rgba(255, 255, 255, 1)';

/**
 * Adds the common prefix, so message_font_size becomes offline_toast_message_font_size. The extra
 * members are spread last and would replace a fixed member of the same name.
 */
const field = (
  key: string,
  type: string,
  label: string,
  initial_value: unknown,
  more = {},
): ManifestField => ({
  key: `offline_toast_${key}`,
  type,
  label,
  initial_value,
  ...more,
});

/**
 * The connection bar's settings. They have their own file, so that the bar need not load the whole manifest.
 */
export const toastFields: readonly ManifestField[] = [
  field('offline_background_color', 'color_picker_rgba', 'Offline background color', 'rgba(254, 20, 72, 1)'),
  field('online_background_color', 'color_picker_rgba', 'Online background color', 'rgba(33, 33, 33, 0.9)'),
  ...[
    ['font_color', 'color_picker', 'font color', WHITE],
    ['font_size', 'number_input', 'font size', 14],
    ['ios_font_family', 'ios_font_selector', 'font iOS', 'SFProText-semibold'],
    ['android_font_family', 'android_font_selector', 'font Android', 'Roboto-medium'],
    ['line_height', 'number_input', 'line height', 16],
    ['letter_spacing_ios', 'number_input', 'letter spacing ios', -0.2],
    ['letter_spacing_android', 'number_input', 'letter spacing android', 0],
  ].map(([key, type, label, initial]) =>
    field(`message_${key}`, String(type), `offline toast message ${label}`, initial),
  ),
  field('message_text_transform', 'select', 'offline toast message text transform', 'default', {
    options: TEXT_TRANSFORMS,
  }),
  field('message_online_font_color', 'color_picker_rgba', 'Online font color', WHITE),
];

/**
 * These keys are used as they stand, without the prefix that field adds.
 */
export const toastTexts = {
  offline_toast_message: 'No internet connection',
  online_toast_message: 'You are back online',
} as const;

/**
 * The label comes from the key, so online_toast_message is labelled "online toast message". The
 * fields keep the order of the object's keys.
 */
export const textFields = (texts: Readonly<Record<string, string>>): readonly ManifestField[] =>
  Object.entries(texts).map(([key, initial_value]) => ({
    key,
    type: 'text_input',
    label: key.replaceAll('_', ' '),
    initial_value,
  }));
