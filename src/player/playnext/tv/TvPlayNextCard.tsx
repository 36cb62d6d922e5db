/*
 * Draws the television version of the card in the lower right corner, over a half-transparent
 * black screen. The whole card is one focusable area whose press calls onDismiss, so it has no
 * separate skip or close button. Unlike the mobile layout it draws no progress ring, and shows the
 * remaining time only in the countdown message. Title and summary get their style from
 * getTextStyle, and the other sizes are fixed.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { ifEmptyUseFallback } from '../../../cells/engine/cellUtils';
import { PressArea } from '../../../core/focus/PressArea';
import { Picture } from '../../../host/views/Picture';
import type { OverlayConfiguration } from '../useConfiguration';
import { getConfigKeys } from '../VettoText';

interface TvPlayNextCardProps {
  readonly configuration: OverlayConfiguration;
  readonly title?: string;
  readonly summary?: string;
  readonly image?: string;
  /**
   * Arrives complete, with the seconds already in it, so the card has no timer of its own.
   */
  readonly countdownMessage: string;
  readonly onDismiss: () => void;
}

/** The next item over the dimmed screen. The remote control's select key plays it at once. */
export function TvPlayNextCard(props: TvPlayNextCardProps) {
  const { configuration, title, summary, image, countdownMessage, onDismiss } = props;
  const { font_color } = getConfigKeys('play_next_title_text', configuration);
  // An empty setting means one line. Number also accepts a setting that was stored as a string.
  const lines = Number(ifEmptyUseFallback(configuration.play_next_text_2_number_of_lines, 1));

  return (
    <View style={styles.screen}>
      <PressArea testID="play-next-overlay" accessibilityLabel={title} onPress={onDismiss}>
        {(isFocused) => (
          <>
            <Text numberOfLines={1} style={[styles.text, styles.countdown]}>
              {countdownMessage}
            </Text>
            <View style={styles.box}>
              {image ? (
                <Picture uri={image} resizeMode="cover" fadeDuration={0} style={styles.picture} />
              ) : null}
              <View
                style={[styles.border, { borderColor: isFocused ? (font_color as string) : 'transparent' }]}
              />
            </View>
            <View style={styles.texts}>
              <Text
                numberOfLines={1}
                style={[styles.text, getTextStyle(configuration, 1, 'rgba(239,239,239,1)')]}
              >
                {title}
              </Text>
              <Text
                numberOfLines={lines}
                style={[styles.text, getTextStyle(configuration, 2, 'rgba(239,239,239,0.8)')]}
              >
                {summary}
              </Text>
            </View>
          </>
        )}
      </PressArea>
    </View>
  );
}

/** Uses the configured size and colour only if both are set. */
function getTextStyle(configuration: OverlayConfiguration, text: 1 | 2, fallback: string): TextStyle {
  // The size is stored under the bare key, such as play_next_text_1, and the colour under the same
  // key with _color added.
  const size = configuration[`play_next_text_${text}`];
  const color = configuration[`play_next_text_${text}_color`];
  // A size without a colour is ignored as well: with '40' and no colour, the text is drawn at 26
  // in the fallback colour.
  if (!size || !color) return { fontSize: 26, color: fallback };
  // parseInt reads the leading digits, so '24px' gives 24. Text without a leading number gives NaN
  // and '0' gives 0, and both become 18.
  return { fontSize: Number.parseInt(String(size), 10) || 18, color: color as string };
}

/**
 * Shared by the box and the picture, so the black box is hidden once the picture has loaded and
 * keeps its place when there is none.
 */
const PICTURE = { width: 384, height: 216 };

/**
 * In a row, flex-end on both axes moves the card to the bottom right, and the paddings hold it 70
 * from the bottom and 108 from the right. The border fills the box and is drawn after the picture,
 * so it lies on top and does not shift anything when its colour changes. The texts may be 400
 * wide, slightly more than the picture's 384.
 */
const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingBottom: 70,
    paddingRight: 108,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: { textAlign: 'left' },
  countdown: { marginBottom: 30, fontSize: 30, fontWeight: '600', color: 'white' },
  box: { ...PICTURE, marginBottom: 10, backgroundColor: 'black' },
  picture: PICTURE,
  border: { ...StyleSheet.absoluteFill, borderWidth: 1 },
  texts: { width: 400, marginTop: 10 },
});
