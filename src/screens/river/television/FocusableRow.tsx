/*
 * A focus group's focus and blur callbacks keep a flag in state, which goes to a render function
 * together with links made from the focus node of the surrounding context.
 */
import { type ReactNode, useContext, useState } from 'react';
import { FocusableGroup, FocusParentContext } from '../../../core/focus/Focusable';
import { type FocusNode, linksFrom } from '../../../core/focus/focusNode';
import type { UIComponentProps } from '../types';

interface FocusableRowProps {
  readonly disableFocus?: boolean;
  readonly children: (focus: Pick<UIComponentProps, 'focused' | 'parentFocus'>) => ReactNode;
}

/** Tells a component whether the focus is inside it, and which elements the arrow keys reach from it. */
export function FocusableRow({ disableFocus, children }: FocusableRowProps) {
  const place = useContext(FocusParentContext) as FocusNode;
  // The links are made on the first render only, so the children get the same `parentFocus` object
  // on every later render.
  const [parentFocus] = useState(() => linksFrom(place));
  const [focused, setFocused] = useState(false);

  return (
    <FocusableGroup
      disableFocus={disableFocus}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    >
      {children({ focused, parentFocus })}
    </FocusableGroup>
  );
}
