import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { FocusableGroup } from '../../../core/focus/Focusable';
import { PlainView } from '../../../host/PlainView';
import type { CellState } from '../types';

interface FocusableContainerViewProps {
  readonly style?: ViewStyle;
  readonly state?: CellState;
  readonly children?: ReactNode;
}

/** Buttons side by side: they take the focus that comes to their cell, unless the cell is its screen's selected one. */
export const FocusableContainerView = ({ style, state, children }: FocusableContainerViewProps) => (
  <FocusableGroup horizontal disableFocus={state === 'selected' || state === 'focused_selected'}>
    <PlainView style={style}>{children}</PlainView>
  </FocusableGroup>
);
