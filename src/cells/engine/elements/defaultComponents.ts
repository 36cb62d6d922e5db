import type { ComponentType } from 'react';
import { PlainView } from '../../../host/PlainView';
import type { ElementKind } from '../types';
import { Button } from './Button';
import { FocusableContainerView } from './FocusableContainerView';
import { FocusableView } from './FocusableView';
import { ImageElement } from './ImageElement';
import { TextElement } from './TextElement';

// biome-ignore lint/suspicious/noExplicitAny: each kind has props of its own
export type ElementComponents = Readonly<Partial<Record<ElementKind, ComponentType<any>>>>;

/** What draws each kind of element. */
export const defaultComponents: ElementComponents = {
  View: PlainView,
  Text: TextElement,
  Button,
  Image: ImageElement,
  FocusableContainerView,
  FocusableView,
};
