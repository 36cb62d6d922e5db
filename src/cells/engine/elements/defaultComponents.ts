import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { ElementKind } from '../types';
import { ActionButton } from './ActionButton';
import { ImageElement } from './ImageElement';
import { TextElement } from './TextElement';

// biome-ignore lint/suspicious/noExplicitAny: each kind of element has different props
export type ElementComponents = Readonly<Partial<Record<ElementKind, ComponentType<any>>>>;

/** The component for each kind of element. Television cells add the two focusable kinds. */
export const defaultComponents: ElementComponents = {
  View,
  Text: TextElement,
  Button: ActionButton,
  Image: ImageElement,
};
