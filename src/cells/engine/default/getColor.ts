/*
 * Finds the colours of the built-in cells in the app styles. Callers pass one of the exported
 * names, which selects a style key and the initial colour that is used when no section has a
 * value.
 */
import { fixColorHexCode } from '../../../core/theme/configurationValues';
import type { StylesDocument } from '../../../core/types/configuration';
import { isTV } from '../../../core/utils/platform';
import { ifEmptyUseFallback } from '../cellUtils';
import { styleKeys } from '../styleKeys';

export const ACTIVE_COLOR = 'ACTIVE_COLOR';
export const BACKGROUND_COLOR = 'BACKGROUND_COLOR';
export const MAIN_TEXT_COLOR = 'MAIN_TEXT_COLOR';
export const FOCUSED_TEXT_COLOR = 'FOCUSED_TEXT_COLOR';

const colors = {
  [ACTIVE_COLOR]: { key: styleKeys.active, initial: 'rgba(252,70,27,1.0)' },
  [BACKGROUND_COLOR]: { key: styleKeys.background, initial: 'rgba(47,47,47,1.0)' },
  [MAIN_TEXT_COLOR]: { key: styleKeys.main_text, initial: 'rgba(239,239,239,1.0)' },
  [FOCUSED_TEXT_COLOR]: { key: styleKeys.focused_text_color, initial: 'rgba(239,239,239,1.0)' },
} as const;

/**
 * Chosen once, when the module is loaded, so a later change of platform has no effect.
 */
const section = isTV() ? styleKeys.style_namespace : 'universal';

/** Reads a colour from the platform's section of the app styles, then from "fire_tv", then from `colors`. */
export function getColor(name: keyof typeof colors, styles: StylesDocument): string {
  const { key, initial } = colors[name];
  // A missing section or key gives undefined here instead of an error, which lets the next
  // fallback apply.
  const colorIn = (namespace: string) => fixColorHexCode(styles[namespace]?.[key]?.color);
  return ifEmptyUseFallback(colorIn(section), ifEmptyUseFallback(colorIn('fire_tv'), initial)) as string;
}
