import { createContext } from 'react';
import type { Observable } from '../utils/observable';
import type { Navigator } from './types';

export type NavigationSource = Pick<Observable<Navigator>, 'get' | 'subscribe'>;

/** Its value never changes: readers watch the navigator that it holds. */
export const NavigationContext = createContext<NavigationSource | null>(null);
