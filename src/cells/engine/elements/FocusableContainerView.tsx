import { type ReactNode, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { FocusableGroup, useInitialFocus } from '../../../core/focus/Focusable';
import type { FocusNode } from '../../../core/focus/focusNode';
import type { CellState } from '../types';

interface FocusableContainerViewProps {
  readonly style?: ViewStyle;
  readonly state?: CellState;
  readonly children?: ReactNode;
}

/** Buttons side by side: they take the focus that comes to their cell, unless the cell is its screen's selected one. */
export function FocusableContainerView({ style, state, children }: FocusableContainerViewProps) {
  const group = useRef<FocusNode>(null);
  useInitialFocus(state === 'focused', group); // the cell had the focus before it had its buttons

  return (
    <FocusableGroup
      ref={group}
      horizontal
      disableFocus={state === 'selected' || state === 'focused_selected'}
    >
      <View style={style}>{children}</View>
    </FocusableGroup>
  );
}
