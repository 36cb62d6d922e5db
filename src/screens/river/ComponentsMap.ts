import type { ComponentType } from 'react';
import { whenDrawn } from '../../core/late/whenDrawn';
import { isTV } from '../../core/utils/platform';
import { MobileComponentsMap } from './MobileComponentsMap';
import type { ComponentsMapProps } from './types';

/** Shows the components of a screen one below the other. */
export const ComponentsMap: ComponentType<ComponentsMapProps> = isTV()
  ? whenDrawn(async () => (await import('./television/TelevisionComponentsMap')).TelevisionComponentsMap)
  : MobileComponentsMap;
