import { useContext, useState } from 'react';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import { appStore } from '../../core/store/appStore';
import { useStoreState } from '../../core/store/bindings';
import { setSelectedEntry } from '../../core/store/screenStates';
import type { ScreenState } from '../../core/store/types';

/** The state that the components of a screen share, or undefined without a screen. */
export function useScreenState(screenId: string | undefined) {
  const state = useStoreState(({ screenStates }) => (screenId ? screenStates[screenId] : undefined));
  if (!screenId) return undefined;

  return {
    get: <Key extends keyof ScreenState>(key: Key): ScreenState[Key] => state?.[key],
    setSelectedEntry: (id: string | number) => void appStore.dispatch(setSelectedEntry(screenId, id)),
  };
}

/**
 * Returns the id of the component's screen: the screen that was open at the first render. Screens that open
 * later cover it.
 */
export function useScreenId(): string | undefined {
  const navigation = useContext(NavigationContext);
  const [screenId] = useState(() => {
    const screenData = navigation?.get().screenData as ScreenIdentity | undefined;
    return screenData?.targetScreen?.id ?? screenData?.id;
  });
  return screenId;
}

interface ScreenIdentity {
  readonly id?: string;
  readonly targetScreen?: { readonly id?: string };
}
