/*
 * Draws the top row of the mobile card: an optional minimise button, the countdown message and a
 * close button. It keeps no state; the layout supplies the pictures, margins and handlers.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '../../../host/views/Picture';
import type { OverlayConfiguration } from '../useConfiguration';
import { getConfigKeys, VettoText } from '../VettoText';
import type { Place } from './places';

interface PlayNextHeaderProps {
  readonly configuration: OverlayConfiguration;
  readonly countdownMessage: string;
  /**
   * These come from getPlace, for example 10 on each side for an inline phone player.
   */
  readonly margins: Place['header'];
  readonly minimiseAsset: unknown;
  readonly closeAsset: unknown;
  /** Undefined in full screen, where the header has no minimise button. */
  readonly onMinimise?: () => void;
  readonly onClose: () => void;
}

export function PlayNextHeader(props: PlayNextHeaderProps) {
  const { configuration, countdownMessage, margins, onMinimise, onClose } = props;
  return (
    <View
      style={[styles.row, { marginTop: margins.top, marginLeft: margins.left, marginRight: margins.right }]}
    >
      {onMinimise ? <HeaderButton name="minimise" asset={props.minimiseAsset} onPress={onMinimise} /> : null}
      <VettoText
        config={getConfigKeys('play_next_title_text', configuration)}
        numberOfLines={1}
        containerStyle={styles.message}
      >
        {countdownMessage}
      </VettoText>
      <HeaderButton name="close" asset={props.closeAsset} onPress={onClose} />
    </View>
  );
}

/**
 * The name serves as the spoken label and as the end of the test id, as in play-next-close, so
 * renaming a button changes both. A fadeDuration of 0 shows the picture without Android's fade-in.
 */
const HeaderButton = ({ name, asset, onPress }: { name: string; asset: unknown; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    testID={`play-next-${name}`}
    onPress={onPress}
  >
    <Picture uri={asset as string} resizeMode="contain" fadeDuration={0} style={styles.button} />
  </Pressable>
);

/**
 * The message takes all the width between the buttons. If its settings turn it off, its container
 * disappears as well, and flex-end then keeps the close button at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  message: { flex: 1, marginHorizontal: 12 },
  button: { width: 40, height: 40 },
});
