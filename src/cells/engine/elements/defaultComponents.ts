import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { ElementKind } from '../types';
import { ActionButton } from './ActionButton';
import { ImageElement } from './ImageElement';
import { TextElement } from './TextElement';

// biome-ignore lint/suspicious/noExplicitAny: each kind has props of its own
export type ElementComponents = Readonly<Partial<Record<ElementKind, ComponentType<any>>>>;

/** What draws each kind of element; televisions' cells bring what the remote control reaches. */
export const defaultComponents: ElementComponents = {
  View,
  Text: TextElement,
  Button: ActionButton,
  Image: ImageElement,
};
