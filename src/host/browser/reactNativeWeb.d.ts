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

declare module 'react-native-web/dist/modules/usePressEvents/index.js' {
  import type { DOMAttributes } from 'react';

  /** The same handlers for as long as the component lives. */
  export default function usePressEvents(press: {
    readonly disabled: boolean;
    readonly onPress?: () => void;
    readonly onPressChange: (isPressed: boolean) => void;
  }): Pick<DOMAttributes<Element>, 'onClick' | 'onContextMenu' | 'onKeyDown'>;
}

declare module 'react-native-web/dist/modules/useResponderEvents/index.js' {
  import type { RefObject } from 'react';

  /** Tells the toolkit's one judge of touches which handlers the element has. */
  export default function useResponderEvents(element: RefObject<unknown>, handlers: object): void;
}
