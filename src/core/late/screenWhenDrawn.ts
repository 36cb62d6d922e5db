import type { ComponentType } from 'react';
import { LateSpinner } from '../theme/LateSpinner';
import { whenDrawn } from './whenDrawn';

/** A screen whose code arrives when it first opens: on a slow network a spinner stands in its place. */
export const screenWhenDrawn = <Props extends object>(fetchScreen: () => Promise<ComponentType<Props>>) =>
  whenDrawn(fetchScreen, LateSpinner);
