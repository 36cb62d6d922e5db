import { StyleSheet } from 'react-native-web';
import { LocaleProvider } from 'react-native-web/dist/modules/useLocale/index.js';
import type { LayoutDirectionProps } from './LayoutDirection.types';

/** Mirrors the page as a device would: rows run from the right, and what is put at the left stands there. */
export function LayoutDirection({ isRTL, children }: LayoutDirectionProps) {
  const direction = isRTL ? 'rtl' : 'ltr';
  if (document.dir !== direction) document.dir = direction; // at once: plain elements below ask the page for it

  return (
    <LocaleProvider direction={direction}>
      {isRTL ? <style>{mirrorTexts('left', 'right') + mirrorTexts('right', 'left')}</style> : null}
      {children}
    </LocaleProvider>
  );
}

/**
 * The toolkit mirrors edges; how a text is aligned, by a class or a style of its own, it leaves to the page. What is
 * marked to stay as it is put keeps its texts too.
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
