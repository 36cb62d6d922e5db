/*
 * Renders one section of the language menu and keeps its focused row in view. The layout callback
 * records where the section starts; focusing a row combines that offset with the row's index into
 * a scroll position for the parent.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FocusableList } from '../../../../core/focus/FocusableList';
import type { PlayerTrack } from '../../../core/types';
import type { ControlStyles } from '../look/parsedStyles';
import { ListItem } from './ListItem';
import type { Section } from './tracks';

interface LanguageListProps extends Section {
  readonly styles: ControlStyles;
  readonly setLanguage: (track: PlayerTrack) => void;
  readonly scrollTo: (y: number) => void;
}

/**
 * Height of one ListItem: 70 plus margins of 10 above and below. Change both together, or
 * scrolling drifts further with each row.
 */
const ROW = 90;
/** The number of rows that stay visible above the focused row. */
const ROWS_ABOVE = 2;

/** A list of audio or subtitle tracks under a heading. */
export function LanguageList(props: LanguageListProps) {
  const { id, label, data, selectedIndex, styles: look, setLanguage, scrollTo } = props;
  // With the section at 500, focusing row 4 scrolls to 500 + (4 - 2) * 90 = 680. Negative results
  // become 0.
  const top = useRef(0);
  return (
    <View
      style={styles.section}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <Text style={[styles.heading, look.menuHeader]}>{label}</Text>
      <FocusableList
        id={id}
        data={data}
        // two tracks may have the same name
        keyOf={(_, index) => String(index)}
        onListElementFocus={({ index }) => scrollTo(Math.max(0, top.current + (index - ROWS_ABOVE) * ROW))}
        onListElementPress={({ item }) => setLanguage(item)}
        renderItem={({ item, isFocused }) => (
          <ListItem
            title={item.title}
            isSelected={item.index === selectedIndex}
            isFocused={isFocused}
            styles={look}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 80 },
  heading: { alignSelf: 'flex-start', height: 60, marginBottom: 19 },
});
