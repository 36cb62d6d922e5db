import type { ComponentType } from 'react';
import { LateSpinner } from '../theme/LateSpinner';
import { whenDrawn } from './whenDrawn';

/** A screen whose code is fetched when it first opens. A spinner is shown until the code arrives. */
export const screenWhenDrawn = <Props extends object>(fetchScreen: () => Promise<ComponentType<Props>>) =>
  whenDrawn(fetchScreen, LateSpinner);
