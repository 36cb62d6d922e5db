/*
 * Builds the television screen for an audio entry from the entry's texts and an already resolved
 * AudioConfiguration. The background image comes first and the content is laid over it, with
 * artwork and text column side by side in the order that the reading direction asks for. Sizes are
 * fixed, and the places of the main boxes depend on the platform.
 */
import { type ImageStyle, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { imageSrcFromMediaItem } from '../../../cells/engine/dataFunctions';
import type { PipesEntry } from '../../../core/types/feed';
import { TELEVISION_CANVAS } from '../../../core/utils/dimensions';
import { platformSelect } from '../../../core/utils/platform';
import { Picture } from '../../../host/views/Picture';
import type { AudioConfiguration, AudioText } from './audioConfiguration';

/** The audio player's screen on televisions: artwork, and beside it channel, title, summary and times. */
export function AudioScreenTV({ entry, config }: { entry: PipesEntry; config: AudioConfiguration }) {
  const { backgroundImage, channelIcon, titleColor, summaryColor } = config;
  const artwork = imageSrcFromMediaItem(entry, config.artworkAspectRatio);
  // One record drives the whole mirroring: the order of artwork and column, the side that the
  // column's boxes keep to, and the alignment of the texts.
  const direction = config.isRTL ? RIGHT_TO_LEFT : LEFT_TO_RIGHT;
  // Both times must be present for the run time to appear. Its box is rendered anyway, as is the
  // channel icon's, so a missing value does not move the other lines.
  const { start_time, end_time } = entry.extensions ?? {};
  const summary = { color: summaryColor, opacity: 0.8 };

  return (
    <>
      <Picture uri={backgroundImage} style={PLACES.background} />
      <View
        style={[
          styles.container,
          PLACES.container,
          { flexDirection: direction.flexDirection },
          { backgroundColor: backgroundImage ? 'transparent' : config.backgroundColor },
        ]}
      >
        {!!artwork && <Picture uri={artwork} fadeDuration={0} style={styles.artwork} />}
        <View style={[PLACES.column, { alignItems: direction.justifyContent }]}>
          <View style={styles.channel}>
            {!!channelIcon && <Picture uri={channelIcon} fadeDuration={0} style={StyleSheet.absoluteFill} />}
          </View>
          <Line
            text={entry.title}
            box={styles.title}
            font={config.title}
            size={38}
            align={direction.textAlign}
            color={{ color: titleColor }}
          />
          <Line
            text={entry.summary}
            box={styles.summary}
            font={config.summary}
            size={20}
            align={direction.textAlign}
            color={summary}
          />
          <View style={[styles.runTime, { justifyContent: direction.justifyContent }]}>
            {!!start_time && !!end_time && (
              <Text style={[summary, { fontSize: 20 }, config.runTime]}>{`${start_time} - ${end_time}`}</Text>
            )}
          </View>
        </View>
      </View>
    </>
  );
}

interface LineProps {
  readonly text?: string;
  readonly box: ViewStyle;
  readonly font: AudioText;
  /**
   * Used when the configuration has no font size: the title is 38 unless `font.fontSize` is set,
   * for example to 44.
   */
  readonly size: number;
  readonly align: 'left' | 'right';
  readonly color: { readonly color: string; readonly opacity?: number };
}

/**
 * The box has a fixed height and the text stops after two lines, so a long title cannot push the
 * summary down.
 */
const Line = ({ text, box, font, size, align, color }: LineProps) => (
  <View style={box}>
    <Text
      numberOfLines={2}
      style={[
        color,
        { fontWeight: '600', textAlign: align, fontFamily: font.fontFamily, fontSize: font.fontSize ?? size },
      ]}
    >
      {text}
    </Text>
  </View>
);

const LEFT_TO_RIGHT = { flexDirection: 'row', justifyContent: 'flex-start', textAlign: 'right' } as const;
const RIGHT_TO_LEFT = {
  flexDirection: 'row-reverse',
  justifyContent: 'flex-end',
  textAlign: 'left',
} as const;

/**
 * Must stay above PLACES, which reads it while the module loads, both directly and through
 * webColumn.
 */
const CANVAS = TELEVISION_CANVAS;
/** Background image and content both fill the whole canvas, with the content above the image. */
const NATIVE_PLACES = {
  background: { ...CANVAS, position: 'absolute', alignSelf: 'center' },
  container: { ...CANVAS, position: 'absolute' },
  column: { width: 600, height: 362, marginHorizontal: 24 },
} as const;

/** The positions of background image, container and text column, by platform. */
const PLACES = platformSelect<{ background: ImageStyle; container: ViewStyle; column: ViewStyle }>({
  tvos: NATIVE_PLACES,
  android_tv: NATIVE_PLACES,
  web: {
    background: { ...StyleSheet.absoluteFill },
    container: CANVAS,
    column: webColumn(),
  },
  default: {
    background: { ...StyleSheet.absoluteFill },
    container: { position: 'absolute', width: '100%', flexWrap: 'wrap' },
    column: webColumn(),
  },
});

/**
 * A function declaration, because PLACES calls it further up while the module loads; an arrow
 * function in a `const` would not be initialised yet. The column is as high as the canvas and
 * centres its lines vertically.
 */
function webColumn(): ViewStyle {
  return { height: CANVAS.height, margin: 10, justifyContent: 'center' };
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  artwork: { width: 400, height: 400, marginHorizontal: 24 },
  channel: { width: 128, height: 72, marginBottom: 30 },
  title: { width: 600, height: 100, marginBottom: 12 },
  summary: { width: 600, height: 80, marginBottom: 30 },
  runTime: { width: 600, height: 40, flexDirection: 'row' },
});
