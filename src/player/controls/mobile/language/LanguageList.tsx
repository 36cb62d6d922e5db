/*
 * Renders a heading over a scrolling list of tracks and marks the current one. The list keeps no
 * state: the parent passes the choice in, and a pressed row reports straight to the parent's
 * `setLanguage`.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { getPlatform, platformSelect } from '../../../../core/utils/platform';
import { selectedTrack, type TrackChoice } from '../../../../host/selectedTrack';
import type { PlayerTrack } from '../../../core/types';
import { Gradient } from '../../Gradient';
import type { ReadValue, SelectLanguage } from '../types';
import { ListItem } from './ListItem';

interface LanguageListProps {
  readonly label: string;
  /**
   * Rows are keyed by language, type and index, so two tracks that share language and type need
   * different indexes, as in 'en-text-0' and 'en-text-1'.
   */
  readonly data: readonly PlayerTrack[];
  readonly choice: TrackChoice;
  readonly setLanguage: SelectLanguage;
  readonly value: ReadValue;
}

/** A list of audio or subtitle tracks under a heading. The list fades out at its top and bottom edges. */
export function LanguageList({ label, data, choice, setLanguage, value }: LanguageListProps) {
  const fontKey = platformSelect({ ios: 'title_font_ios', default: 'title_font_android' });
  // Rows compare themselves with this by `===`, so a row is marked only if this is the very object
  // in `data`, not an equal copy.
  const selected = selectedTrack(data, choice);
  const heading = { color: value('title_color') as string, fontFamily: value(fontKey) as string };

  return (
    <View style={styles.column}>
      <Text style={[styles.heading, heading]}>{label}</Text>
      <View style={styles.list}>
        <FlatList
          data={data}
          keyExtractor={({ language, type, index }) => `${language}-${type}-${index}`}
          removeClippedSubviews={getPlatform() === 'android'}
          contentContainerStyle={styles.content}
          renderItem={({ item }) => (
            <ListItem
              language={item}
              isSelected={item === selected}
              setLanguage={setLanguage}
              value={value}
            />
          )}
        />
        <View style={[styles.edge, styles.top]}>
          <Gradient stops={TOP_EDGE} />
        </View>
        <View style={[styles.edge, styles.bottom]}>
          <Gradient stops={BOTTOM_EDGE} />
        </View>
      </View>
    </View>
  );
}

/**
 * Opaque at the outer edge and clear towards the rows, so they fade into a black background.
 */
const TOP_EDGE = [
  { offset: 0, color: '#000', opacity: 1 },
  { offset: 1, color: '#000', opacity: 0 },
];
const BOTTOM_EDGE = [
  { offset: 0, color: '#000', opacity: 0 },
  { offset: 1, color: '#000', opacity: 1 },
];

/**
 * The content padding equals the heights of the fades, 20 above and 40 below, so the first and
 * last rows clear them at the ends of the scroll. The fades ignore touches, which reach the rows
 * underneath.
 */
const styles = StyleSheet.create({
  column: { flex: 1, overflow: 'hidden' },
  heading: { height: 40, fontSize: 18, lineHeight: 40, letterSpacing: -0.42, textAlign: 'left' },
  list: { flex: 1 },
  content: { paddingTop: 20, paddingBottom: 40 },
  edge: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  top: { top: 0, height: 20 },
  bottom: { bottom: 0, height: 40 },
});
