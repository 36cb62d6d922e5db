/*
 * Draws the button that floats over a step of the first-visit flow, as a picture or as text. The
 * configured styles decide whether it appears and which form it takes, while `isLastScreen`
 * switches image, label and press handler together from next to close. It keeps no state: a press
 * goes straight to a handler from its props, and a step that is a flow blocker disables the
 * button, even on the last step.
 */
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { activeStyle } from '../../../core/focus/activeStyle';
import { PressArea } from '../../../core/focus/PressArea';
import { platformSelect } from '../../../core/utils/platform';
import { Picture } from '../../../host/views/Picture';
import type { FtueControlsProps } from './FtueBottomBar';
import type { FtueStyles } from './settings';

/**
 * Added to the safe-area insets, so a top inset of 47 puts the button 57 below the top edge.
 */
const DISTANCE = 10;

type Props = Pick<
  FtueControlsProps,
  'data' | 'screenStyles' | 'screenLocalizations' | 'onNext' | 'onClose' | 'isLastScreen'
>;

/** The button in the upper right corner of a step. It opens the next step, or closes the last step. */
export function FtueTopButton(props: Props) {
  const { data, screenStyles: styles, screenLocalizations: texts, onNext, onClose, isLastScreen } = props;
  // Read before the early return below, because React needs the same hooks to run on every render.
  const { top, right } = useSafeAreaInsets();
  if (styles.is_top_button_hidden) return null;

  const isImage = styles.top_button_type === 'image';
  const image = isLastScreen ? styles.top_button_image_close : styles.top_button_image_next;
  // Also serves as the accessibility label when a picture is shown, so the text matters for both
  // forms.
  const label = isLastScreen ? texts.close_button_text : texts.next_button_text;
  return (
    <PressArea
      testID="top-button"
      accessibilityLabel={label}
      disabled={data.flowBlocker}
      onPress={isLastScreen ? onClose : onNext}
      style={(isActive) => [
        layout.button,
        { top: top + DISTANCE, right: right + DISTANCE },
        !isImage && frameOf(styles),
        isActive && activeStyle,
      ]}
    >
      {() =>
        isImage ? (
          <Picture uri={image} style={layout.image} />
        ) : (
          <Text style={lettersOf(styles)}>{label}</Text>
        )
      }
    </PressArea>
  );
}

/**
 * Only the text form gets this frame; a picture is drawn without padding, border or background.
 */
const frameOf = (styles: FtueStyles) => ({
  paddingHorizontal: 12,
  paddingVertical: 8,
  borderRadius: styles.top_button_radius,
  borderWidth: styles.top_button_border_size,
  borderColor: styles.top_button_border_color,
  backgroundColor: styles.top_button_background_color,
});

const lettersOf = (styles: FtueStyles) => ({
  fontFamily: platformSelect({
    ios: styles.top_button_font_ios,
    android: styles.top_button_font_android,
  }) as string | undefined,
  fontSize: styles.top_button_font_size,
  color: styles.top_button_font_color,
});

const layout = StyleSheet.create({
  button: { position: 'absolute' },
  image: { width: 40, height: 40 },
});
