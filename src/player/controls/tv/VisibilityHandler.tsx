import { type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { DISPLAY_STATES, DisplayStateContext } from '../../../core/contexts/DisplayStateContext';
import { Focusable } from '../../../core/focus/Focusable';
import { isWeb } from '../../../core/utils/platform';
import { host } from '../../../host/host';

const HUD_TIME = 5000;
/**
 * The controls appear this many milliseconds after a key press. If they appeared at once, the same key press
 * could also press one of their buttons.
 */
const KEY_TIME = 50;

interface VisibilityHandlerProps {
  readonly children: (visible: boolean, keepAlive: () => void) => ReactNode;
}

/** Shows the controls when the film opens or a key is pressed. Hides them some time after the last key. */
export function VisibilityHandler({ children }: VisibilityHandlerProps) {
  const { displayState, setDisplayState, setResetHudTimer } = useContext(DisplayStateContext);
  const [visible, setVisible] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const after = (time: number, act: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(act, time);
  };
  const hide = () => {
    clearTimeout(timer.current);
    setVisible(false);
  };
  const keepAlive = () => {
    setVisible(true);
    after(HUD_TIME, hide);
  };
  const answerKey = useEffectEvent(() => {
    if (visible) keepAlive();
    else after(KEY_TIME, keepAlive);
  });

  const open = useEffectEvent(() => {
    setDisplayState(DISPLAY_STATES.HUD);
    setResetHudTimer(keepAlive);
    after(HUD_TIME, () => {
      hide();
      setDisplayState(DISPLAY_STATES.PLAYER);
    });
  });
  useEffect(() => {
    open();
    const unsubscribe = host.events.addListener('onTvKeyDown', () => answerKey());
    return () => {
      unsubscribe();
      clearTimeout(timer.current);
    };
  }, []);

  const followed = useRef(displayState);
  useEffect(() => {
    if (followed.current === displayState) return;
    followed.current = displayState;
    if (displayState === DISPLAY_STATES.PLAYER) setVisible(false);
    if (displayState === DISPLAY_STATES.HUD) setVisible(true);
  }, [displayState]);

  const controls = children(visible, keepAlive);
  return (
    <Focusable
      id="transport-controls"
      preferredFocus
      nextFocusUp={null}
      nextFocusDown={null}
      nextFocusLeft={null}
      nextFocusRight={null}
    >
      {() =>
        isWeb() ? (
          <View style={StyleSheet.absoluteFill} {...onClick(visible ? hide : keepAlive)}>
            {controls}
          </View>
        ) : (
          controls
        )
      }
    </Focusable>
  );
}

/**
 * A plain click listener, which does not take the browser's focus. A focused element would also be clicked by
 * the next Enter key.
 */
const onClick = (press: () => void) => ({ onClick: press }) as ViewProps;
