/*
 * Draws the lower part of the mobile card as one large button. Inside the picture box the order of
 * the children is the order of the layers: placeholder colour, item picture, shade, skip symbol
 * and progress ring. The title and summary follow below, each with the settings for the current
 * place. The skip symbol has no press handler of its own, since the surrounding Pressable calls
 * onDismiss.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { toNumber } from '../../../core/utils/numbers';
import { Picture } from '../../../host/views/Picture';
import { ProgressRing } from '../../controls/ProgressRing';
import type { OverlayConfiguration } from '../useConfiguration';
import { getConfigKeys, VettoText } from '../VettoText';
import type { Place } from './places';

interface PlayNextThumbnailProps {
  readonly configuration: OverlayConfiguration;
  /**
   * Carries the sizes and also the name that selects the text settings, so both belong to the same
   * device and mode.
   */
  readonly place: Place;
  readonly title?: string;
  readonly summary?: string;
  readonly image?: string;
  readonly totalDuration: number;
  readonly percentsOfComplete: number;
  readonly onDismiss: () => void;
}

/** The picture and texts of the next item. A press anywhere on them plays the item at once. */
export function PlayNextThumbnail(props: PlayNextThumbnailProps) {
  const { configuration, place, title, summary, image, onDismiss } = props;
  const { width, height } = place;
  // The same size and radius go to the box and to both image layers, so the layers cover the box
  // exactly.
  const picture = { width, height, borderRadius: toNumber(configuration.thumbnail_corner_radius) };
  // Without a configured shade the layer is left out and the picture keeps its full brightness.
  const shade = configuration.thumbnail_overlay_asset as string | undefined;
  // These keys become part of the setting names: on a full-screen tablet, subtitle leads to
  // tablet_full_content_subtitle_text. The order here is the order on the screen.
  const texts = { title, subtitle: summary };

  // The button is as wide as the picture, so long texts are cut at the picture's edge instead of
  // widening the card.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      testID="play-next-skip"
      onPress={onDismiss}
      style={{ width, alignSelf: 'flex-end', marginBottom: place.bottom, marginRight: place.right }}
    >
      <View
        style={[
          picture,
          styles.picture,
          { backgroundColor: configuration.thumbnail_placeholder_color as string },
        ]}
      >
        {image ? <Picture uri={image} resizeMode="cover" style={[styles.layer, picture]} /> : null}
        {shade ? <Picture uri={shade} resizeMode="cover" style={[styles.layer, picture]} /> : null}
        <Picture
          uri={configuration.skip_button_asset_for_inline_and_fullplayer as string}
          resizeMode="contain"
          fadeDuration={0}
          style={styles.skip}
        />
        <View style={styles.ring}>
          <ProgressRing
            totalDuration={props.totalDuration}
            percentsOfComplete={props.percentsOfComplete}
            progressColor={configuration.circular_progress_color_for_inline_and_fullplayer as string}
            totalColor={configuration.circular_total_color_for_inline_and_fullplayer as string}
          />
        </View>
      </View>
      <View style={{ height: place.gap }} />
      {Object.entries(texts).map(([name, text]) => (
        <VettoText
          key={name}
          config={getConfigKeys(`${place.name}_content_${name}_text`, configuration)}
          numberOfLines={1}
        >
          {text}
        </VettoText>
      ))}
    </Pressable>
  );
}

/**
 * The ring is absolute but has no offsets, so the box's centring places it around the skip symbol
 * without taking up room. The image layers need top and left of 0, or they would be centred by the
 * same rule.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  layer: { position: 'absolute', top: 0, left: 0 },
  skip: { width: 40, height: 40 },
  ring: { position: 'absolute' },
});
