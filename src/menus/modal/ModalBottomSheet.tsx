/*
 * Measures the content of a bottom sheet, then slides the sheet up over a dimmed background. The
 * content is rendered at once in a frame that is still hidden, and its first layout with a height
 * sets contentHeight, which makes the frame visible. A dismissal only sets isShown to false: the
 * panel slides down, the overlay fades out, and the end of that fade closes the modal.
 */
import { useContext, useEffect, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaFrame } from 'react-native-safe-area-context';
import type { BottomSheet } from '../../core/navigation/types';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useTheme } from '../../core/theme/ThemeManager';
import { toNumber } from '../../core/utils/numbers';
import { platformSelect } from '../../core/utils/platform';
import { ModalBottomSheetFrame } from './ModalBottomSheetFrame';
import { Overlay } from './Overlay';

/** Props that the sheet's content receives in addition to the caller's props. */
export interface BottomSheetContentProps {
  /**
   * The smaller of the sheet's maximum width and the frame's width, unless the caller's props
   * contain a width.
   */
  readonly width: number;
  readonly dismiss: () => void;
  readonly currentRoute: string;
}

const BOTTOM_INSET = platformSelect({ ios: 34, default: 0 });

/** A panel that slides up from the bottom edge after its content has been measured. */
export function ModalBottomSheet({ ModalBottomSheetContent, modalBottomSheetContentProps }: BottomSheet) {
  const theme = useTheme();
  const frame = useSafeAreaFrame();
  const insets = useContext(SafeAreaInsetsContext);
  // A reported inset of 0 is kept. The fallback applies only when the context holds no insets.
  const bottomInset = insets?.bottom ?? BOTTOM_INSET;
  const { currentRoute } = useNavigation();
  const [isShown, setShown] = useState(true);
  const [contentHeight, setContentHeight] = useState(0);

  useEffect(() => Keyboard.dismiss(), []);

  // The state never returns to true. The next opening gets a fresh sheet through the key in
  // ModalContent.
  const dismiss = () => setShown(false);
  // a limit of 0 means that there is none
  const maxHeight = Math.min(toNumber(theme.modal_bottom_sheet_max_height) || frame.height, frame.height);
  // A width of 0 also means no limit, and the frame's width is used.
  const maxWidth = toNumber(theme.modal_bottom_sheet_tablet_max_width) || frame.width;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // The first height above 0 is kept and later layouts are ignored, so the sheet doesn't resize
    // while it is open. With a limit of 500, content of 620 gives 500 and the rest scrolls. A
    // bottom inset of 34 is added afterwards, which makes the panel 534 high.
    if (height > 0) setContentHeight((known) => known || Math.min(height, maxHeight));
  };

  // The order of the content's props matters: the caller can replace the width, but not dismiss or
  // currentRoute, which come after the spread.
  return (
    <View style={[layout.sheet, { paddingTop: insets?.top }]}>
      <Overlay
        visible={isShown}
        overlayColor={theme.modal_bottom_sheet_overlay_color as string | undefined}
        closeToast={dismiss}
      />
      <ModalBottomSheetFrame
        backgroundColor={theme.modal_bottom_sheet_background_color as string | undefined}
        cornerRadius={toNumber(theme.modal_bottom_sheet_top_corner_radius) ?? 0}
        contentHeight={contentHeight + bottomInset}
        maxHeight={maxHeight + bottomInset}
        maxWidth={maxWidth}
        paddingBottom={bottomInset}
        dimensions={frame}
        visible={isShown && contentHeight > 0}
        closeToast={dismiss}
        handleProps={{
          enabled: Boolean(theme.modal_bottom_sheet_handle),
          color: theme.modal_bottom_sheet_handle_color as string | undefined,
          focusedColor: theme.modal_bottom_sheet_handle_focus_color as string | undefined,
        }}
      >
        <View onLayout={measure}>
          <ModalBottomSheetContent
            width={Math.min(maxWidth, frame.width)}
            {...modalBottomSheetContentProps}
            dismiss={dismiss}
            currentRoute={currentRoute}
          />
        </View>
      </ModalBottomSheetFrame>
    </View>
  );
}

const layout = StyleSheet.create({ sheet: { flex: 1, justifyContent: 'flex-end' } });
