import type { ComponentType, ReactElement } from 'react';
import { PlainView } from '../../../host/views/PlainView';
import type { ElementKind } from '../types';
import { ActionButton } from './ActionButton';
import { ImageElement } from './ImageElement';
import { TextElement } from './TextElement';

// biome-ignore lint/suspicious/noExplicitAny: each kind has props of its own
export type ElementComponents = Readonly<Partial<Record<ElementKind, ComponentType<any>>>>;

/** What draws each kind of element; televisions' cells bring what the remote control reaches. */
export const defaultComponents: ElementComponents = {
  View: PlainView,
  Text: TextElement,
  Button: ActionButton,
  Image: ImageElement,
};

const plainComponents: ReadonlySet<unknown> = new Set([PlainView, TextElement, ImageElement]);

/** Has no hooks: it is called, which saves React a component for each element of a cell. */
export const isPlain = (component: unknown): component is (props: object) => ReactElement | null =>
  plainComponents.has(component);
