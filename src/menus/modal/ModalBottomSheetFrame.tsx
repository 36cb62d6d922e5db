/*
 * Draws the panel of a bottom sheet and connects its scroll view with the dragging in
 * DraggableBottomSheet. Two refs carry the state: the panel's height from the last visible render,
 * and whether the content is scrolled down. The scroll view writes the second one and the drag
 * handler reads it when a move begins, so scrolling causes no render.
 */
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { Rect } from 'react-native-safe-area-context';
import { DraggableBottomSheet } from './DraggableBottomSheet';
import { Handle } from './Handle';

interface Props {
  readonly children: ReactNode;
  readonly backgroundColor?: string;
  readonly cornerRadius: number;
  /**
   * Includes the bottom inset, which paddingBottom takes up again inside the panel: 334 with a
   * padding of 34 leaves 300 for the content.
   */
  readonly contentHeight: number;
  readonly maxHeight: number;
  readonly maxWidth: number;
  readonly paddingBottom: number;
  readonly dimensions: Rect;
  readonly visible: boolean;
  readonly closeToast: () => void;
  readonly handleProps: Omit<ComponentProps<typeof Handle>, 'focused'>;
}

/** The sheet's panel. Its content scrolls if it is higher than the panel. */
export function ModalBottomSheetFrame(props: Props) {
  const { contentHeight, cornerRadius, maxHeight, maxWidth, paddingBottom, dimensions, visible } = props;
  // before the sheet is first shown, the panel has no fixed height, so that the content can be measured
  const height = useRef<number>(undefined);
  // The ref keeps its value when the sheet is hidden, so the panel holds its size while it slides
  // down.
  if (visible) height.current = contentHeight;
  const isScrolled = useRef(false);

  const panel = {
    width: '100%',
    alignSelf: 'center',
    backgroundColor: props.backgroundColor,
    borderTopLeftRadius: cornerRadius,
    borderTopRightRadius: cornerRadius,
    overflow: 'hidden',
    height: height.current,
    maxHeight,
    flexShrink: 1, // on a low screen
    maxWidth: Math.min(maxWidth, dimensions.width),
    paddingBottom,
  } as const;

  return (
    <DraggableBottomSheet
      sheetHeight={contentHeight}
      visible={visible}
      dismiss={props.closeToast}
      isScrolled={isScrolled}
      hasHeader={props.handleProps.enabled}
      header={(focused) => <Handle {...props.handleProps} focused={focused} />}
      maxWidth={maxWidth}
      {...dimensions}
    >
      <View style={panel}>
        <ScrollView
          bounces={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            // Without a handle, a downward drag moves the panel only at offset 0. At offset 120 it
            // is left to the scroll view.
            isScrolled.current = nativeEvent.contentOffset.y > 0;
          }}
        >
          {props.children}
        </ScrollView>
      </View>
    </DraggableBottomSheet>
  );
}
