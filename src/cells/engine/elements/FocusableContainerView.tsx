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

/**
 * A row of buttons inside a cell. When the cell gets the focus, the focus moves on to its buttons, except in
 * the cell of the screen's selected entry.
 */
export function FocusableContainerView({ style, state, children }: FocusableContainerViewProps) {
  const group = useRef<FocusNode>(null);
  // a cell can have the focus before its buttons are rendered
  useInitialFocus(state === 'focused', group);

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
