import { noop } from 'es-toolkit';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { LayoutState } from './types';

const HIDE_AFTER = 5000;
const SHOW_AGAIN_AFTER = 200;

interface VisibilityHandlerProps {
  readonly layoutState: LayoutState;
  /** Keeps the controls visible, and ignores touches beside the buttons. */
  readonly disabled?: boolean;
  readonly onTimeout?: () => void;
  readonly children: (visible: boolean, keepAlive: () => void) => ReactNode;
}

/** Hides the controls some time after the last touch. A tap beside the buttons hides or shows them. */
export function VisibilityHandler(props: VisibilityHandlerProps) {
  const { layoutState, disabled = false, onTimeout = noop, children } = props;
  const [visible, setVisible] = useState(true);
  const timers = useRef<{ hide?: Timer; show?: Timer }>({}).current;
  const latest = useRef({ disabled, onTimeout, visible });
  latest.current = { disabled, onTimeout, visible };

  const hide = useCallback(() => {
    clearTimeout(timers.hide);
    clearTimeout(timers.show);
    setVisible(false);
  }, [timers]);
  const keepAlive = useCallback(() => {
    setVisible(true);
    clearTimeout(timers.hide);
    timers.hide = setTimeout(() => {
      if (latest.current.disabled) return;
      setVisible(false);
      latest.current.onTimeout();
    }, HIDE_AFTER);
  }, [timers]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of `disabled` restarts the timer that hides the controls
  useEffect(() => keepAlive(), [disabled, keepAlive]);

  const drawnLayout = useRef(layoutState);
  useEffect(() => {
    const wasVisible = latest.current.visible;
    clearTimeout(timers.show);
    if (drawnLayout.current !== layoutState) hide();
    drawnLayout.current = layoutState;
    if (wasVisible) timers.show = setTimeout(keepAlive, SHOW_AGAIN_AFTER);
  }, [layoutState, hide, keepAlive, timers]);

  useEffect(
    () => () => {
      clearTimeout(timers.hide);
      clearTimeout(timers.show);
    },
    [timers],
  );

  return (
    <Pressable
      accessible={false}
      focusable={false}
      testID="player-controls"
      // `disabled` is not set on this element, because the buttons inside would then count as disabled too
      onPress={disabled ? undefined : visible ? hide : keepAlive}
      style={styles.fill}
    >
      {children(visible, keepAlive)}
    </Pressable>
  );
}

type Timer = ReturnType<typeof setTimeout>;

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%', cursor: 'auto', outlineWidth: 0 },
});
