/*
 * Draws a `div` that takes presses. The press hook turns touches, clicks and keys into calls of
 * `onPress` and changes of `isPressed`, and each change draws the children again.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import usePressEvents from 'react-native-web/dist/modules/usePressEvents/index.js';
import useResponderEvents from 'react-native-web/dist/modules/useResponderEvents/index.js';
import { styledElement } from '../browser/styledElement';
import { viewStyle } from './PlainView.web';
import type { PressBoxProps } from './PressBox.types';

const PressElement = styledElement('div', { ...viewStyle, cursor: 'pointer', touchAction: 'manipulation' });

/** The toolkit's presses on a plain element: its own pressable also watches mouse, focus and layout. */
export function PressBox({
  style,
  testID,
  accessibilityLabel,
  disabled = false,
  onPress,
  children,
}: PressBoxProps) {
  const box = useRef(null);
  const [isPressed, setPressed] = useState(false);
  // Memoized, so that the rendering which a press itself causes hands the hook an unchanged
  // configuration.
  const events = usePressEvents(
    useMemo(() => ({ disabled, onPress, onPressChange: setPressed }), [disabled, onPress]),
  );
  // The responder events are attached through the ref; the three handlers below go to the element
  // as props.
  useResponderEvents(box, events);
  const { onClick, onContextMenu, onKeyDown } = events;

  return PressElement({
    ref: box,
    testID,
    'aria-label': accessibilityLabel,
    'aria-disabled': disabled || undefined,
    tabIndex: disabled ? -1 : 0,
    onClick,
    onContextMenu,
    onKeyDown,
    style: disabled ? [styles.disabled, style] : style,
    children: children(isPressed),
  });
}

/**
 * `box-none` takes the box itself out of pointer handling, but not its children.
 */
const styles = StyleSheet.create({ disabled: { cursor: 'auto', pointerEvents: 'box-none' } });
