import { createContext } from 'react';
import type { Observable } from '../utils/observable';
import type { Navigator } from './types';

export interface NavigationSource extends Pick<Observable<Navigator>, 'get' | 'subscribe'> {
  /** Whether the screen that holds this source is the current one. */
  readonly isShown?: () => boolean;
}

/** Its value never changes: readers watch the navigator that it holds. */
export const NavigationContext = createContext<NavigationSource | null>(null);
