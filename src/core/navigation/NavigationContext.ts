import { createContext } from 'react';
import type { Observable } from '../utils/observable';
import type { Navigator } from './types';

export interface NavigationSource extends Pick<Observable<Navigator>, 'get' | 'subscribe'> {
  /** Whether the screen that this source was made for is the current one. Missing in the app-wide source. */
  readonly isShown?: () => boolean;
}

/** The context's value never changes. Components subscribe to it to follow the navigator. */
export const NavigationContext = createContext<NavigationSource | null>(null);
