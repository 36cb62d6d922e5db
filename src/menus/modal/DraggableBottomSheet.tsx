import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Easing, PanResponder, StyleSheet } from 'react-native';
import { hostPlatform } from '../../host/device/platform';
import { Animated } from '../../host/motion/animated';

interface Props {
  readonly children: ReactNode;
  readonly sheetHeight: number;
  readonly visible: boolean;
  readonly dismiss: () => void;
  /** Whether the children are scrolled down. A drag then scrolls them back up and doesn't move the panel. */
  readonly isScrolled: { readonly current: boolean };
  readonly hasHeader: boolean;
  readonly header: (focused: boolean) => ReactNode;
  readonly maxWidth: number;
  readonly x: number;
  readonly width: number;
  readonly height: number;
}

const DURATION = 300;
const HEADER_HEIGHT = 44;
/** The sheet closes when it is dragged over this share of its height, or when it is dragged at this speed. */
const DISMISS_SHARE = 1 / 3;
const DISMISS_SPEED = 0.8;

/**
 * A panel that slides up from the bottom edge. It closes when its header is dragged down. A panel without a
 * header can be dragged anywhere.
 */
export function DraggableBottomSheet(props: Props) {
  const { children, sheetHeight, visible, hasHeader, header, maxWidth, x, width, height } = props;
  const offset = useRef(new Animated.Value(height)).current;
  const [isHeld, setHeld] = useState(false);

  const moveTo = (toValue: number) =>
    Animated.timing(offset, {
      toValue,
      duration: DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hostPlatform.hasNativeAnimations,
    }).start();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the panel moves only when it is shown or hidden
  useEffect(() => {
    const below = sheetHeight + HEADER_HEIGHT;
    if (!visible) return moveTo(below);
    offset.setValue(below);
    moveTo(0);
  }, [visible]);

  const latest = useRef(props);
  latest.current = props;
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => latest.current.hasHeader,
      onMoveShouldSetPanResponder: (_, { dy }) => dy > 4 && !latest.current.isScrolled.current,
      // in browsers, a text selection would end the drag
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setHeld(true),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        setHeld(false);
        const isGone = dy > latest.current.sheetHeight * DISMISS_SHARE || vy > DISMISS_SPEED;
        if (isGone) latest.current.dismiss();
        else moveTo(0);
      },
    }),
  );

  return (
    <Animated.View
      style={[styles.panel, { marginLeft: x, width, transform: [{ translateY: offset }] }]}
      pointerEvents="box-none"
      testID="bottom_sheet"
      {...(hasHeader ? {} : panHandlers)}
    >
      {hasHeader ? (
        <Animated.View style={{ width: Math.min(maxWidth, width) }} {...panHandlers}>
          {header(isHeld)}
        </Animated.View>
      ) : null}
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ panel: { flexShrink: 1, alignItems: 'center' } });
