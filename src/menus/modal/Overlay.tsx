import { Easing, StyleSheet, TouchableOpacity } from 'react-native';
import { AnimatedInOut } from '../../core/layout/AnimatedInOut';
import { useNavigation } from '../../core/navigation/useNavigation';

interface Props {
  readonly visible: boolean;
  readonly overlayColor?: string;
  readonly closeToast: () => void;
}

const FADE = {
  style: (opacity: object) => ({ opacity }),
  duration: 400,
  easing: Easing.in(Easing.bezier(0.25, 0.1, 0.25, 1)),
};

/**
 * The dimmed background around a bottom sheet. When the background has faded out, the modal closes. A modal
 * that opens before that replaces this one.
 */
export function Overlay({ visible, overlayColor, closeToast }: Props) {
  const { closeModalBottomSheet } = useNavigation();
  return (
    <AnimatedInOut
      visible={visible}
      animationConfig={{ in: FADE, out: { ...FADE, onEnd: closeModalBottomSheet } }}
      style={StyleSheet.absoluteFill}
    >
      <TouchableOpacity
        activeOpacity={1}
        onPress={closeToast}
        style={[StyleSheet.absoluteFill, { backgroundColor: overlayColor }]}
        testID="bottom_sheet_overlay"
      />
    </AnimatedInOut>
  );
}
