// parts of the toolkit that it exports without types

declare module 'react-native-web/dist/modules/useLocale/index.js' {
  import type { ReactNode } from 'react';

  export function LocaleProvider(props: { direction: 'ltr' | 'rtl'; children: ReactNode }): ReactNode;
  export function useLocaleContext(): { readonly direction: 'ltr' | 'rtl' };
}

declare module 'react-native-web/dist/exports/StyleSheet/preprocess.js' {
  /** The toolkit's name for each style that it knows by another one. */
  export const PROPERTIES_STANDARD: Record<string, string>;
}
