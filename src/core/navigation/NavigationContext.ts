import { createContext } from 'react';
import type { Observable } from '../utils/observable';
import type { Navigator } from './types';

/** The context's value never changes: readers watch the navigator in it (`useNavigation`). */
export const NavigationContext = createContext<Pick<Observable<Navigator>, 'get' | 'subscribe'> | null>(null);
