import type { ComponentType } from 'react';
import { withNavigator } from '../../core/navigation/useNavigation';
import { vettoPipesDataConnector } from './feed/vettoPipesDataConnector';

const DECORATORS = { withNavigator, vettoPipes: vettoPipesDataConnector };
type DecoratorName = keyof typeof DECORATORS;

/** Wraps a component as rivers need it; the first name stands outermost. */
export const applyDecorators = (
  // biome-ignore lint/suspicious/noExplicitAny: the layout chooses the component
  Component: ComponentType<any>,
  names: readonly DecoratorName[] = ['withNavigator', 'vettoPipes'],
  // biome-ignore lint/suspicious/noExplicitAny: the layout chooses the component
): ComponentType<any> => names.reduceRight((wrapped, name) => DECORATORS[name](wrapped), Component);
