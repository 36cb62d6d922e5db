import type { ComponentType } from 'react';
import { withNavigator } from '../../core/navigation/useNavigation';
import { vettoPipesDataConnector } from './feed/vettoPipesDataConnector';

const DECORATORS = { withNavigator, vettoPipes: vettoPipesDataConnector };
type DecoratorName = keyof typeof DECORATORS;

/** Gives a component the navigator and its feed. The first name in the list becomes the outermost wrapper. */
export const applyDecorators = (
  // biome-ignore lint/suspicious/noExplicitAny: the layout decides which component this is
  Component: ComponentType<any>,
  names: readonly DecoratorName[] = ['withNavigator', 'vettoPipes'],
  // biome-ignore lint/suspicious/noExplicitAny: the layout decides which component this is
): ComponentType<any> => names.reduceRight((wrapped, name) => DECORATORS[name](wrapped), Component);
