import { useContext, useState } from 'react';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import { appStore } from '../../core/store/appStore';
import { useStoreState } from '../../core/store/bindings';
import { setSelectedEntry } from '../../core/store/screenStates';
import type { ScreenState } from '../../core/store/types';

/** What the components of a screen share; nothing without a screen. */
export function useScreenState(screenId: string | undefined) {
  const state = useStoreState(({ screenStates }) => (screenId ? screenStates[screenId] : undefined));
  if (!screenId) return undefined;

  return {
    get: <Key extends keyof ScreenState>(key: Key): ScreenState[Key] => state?.[key],
    setSelectedEntry: (id: string | number) => void appStore.dispatch(setSelectedEntry(screenId, id)),
  };
}

/** The screen that was open when the component was first drawn: later screens lie above it. */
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
