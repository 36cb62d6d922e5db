// parts of react-native-web that come without types

declare module 'react-native-web/dist/modules/useLocale/index.js' {
  import type { ReactNode } from 'react';

  export function LocaleProvider(props: { direction: 'ltr' | 'rtl'; children: ReactNode }): ReactNode;
  export function useLocaleContext(): { readonly direction: 'ltr' | 'rtl' };
}

declare module 'react-native-web/dist/exports/StyleSheet/preprocess.js' {
  /** Translates names of style properties to the names that react-native-web uses. */
  export const PROPERTIES_STANDARD: Record<string, string>;
}
