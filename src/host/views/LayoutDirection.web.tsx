import { StyleSheet } from 'react-native-web';
import { LocaleProvider } from 'react-native-web/dist/modules/useLocale/index.js';
import type { LayoutDirectionProps } from './LayoutDirection.types';

/** By themselves, browsers would start an English hint or text at the left edge of its field. */
const FIELDS = 'input { text-align: right }';

/**
 * Mirrors the page for right-to-left languages, as React Native does on devices: rows start at the right, and
 * a view with the style `left` is placed at the right.
 */
export function LayoutDirection({ isRTL, children }: LayoutDirectionProps) {
  const direction = isRTL ? 'rtl' : 'ltr';
  // set before the children render: plain elements among them read the direction from the document
  if (document.dir !== direction) document.dir = direction;

  return (
    <LocaleProvider direction={direction}>
      {isRTL ? <style>{mirrorTexts('left', 'right') + mirrorTexts('right', 'left') + FIELDS}</style> : null}
      {children}
    </LocaleProvider>
  );
}

/**
 * Returns style rules that mirror `textAlign`, because react-native-web mirrors only the edges of views.
 * Texts within an element with `dir="ltr"` keep their alignment.
 */
function mirrorTexts(textAlign: 'left' | 'right', mirrored: 'left' | 'right'): string {
  const [className] = StyleSheet.resolve(StyleSheet.create({ text: { textAlign } }).text);
  return [`.${className}`, `[style*="text-align: ${textAlign}"]`]
    .map(
      (aligned) =>
        `${aligned} { text-align: ${mirrored} !important }\n` +
        `[dir=ltr] ${aligned} { text-align: ${textAlign} !important }\n`,
    )
    .join('');
}
