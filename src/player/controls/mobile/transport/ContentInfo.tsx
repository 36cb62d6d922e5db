/*
 * Shows the title and summary of an entry in a column of fixed height. Settings decide whether
 * each line appears and how it looks, and `docked` switches all of them to a second set of keys
 * with its own prefix.
 */
import { clamp } from 'es-toolkit';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { textTransform } from '../../../../cells/engine/cellUtils';
import type { PipesEntry } from '../../../../core/types/feed';
import { toNumber } from '../../../../core/utils/numbers';
import { Label } from '../../../../host/views/Label';
import { textStyle } from '../textStyle';
import type { ReadValue } from '../types';

interface ContentInfoProps {
  readonly content: PipesEntry;
  readonly value: ReadValue;
  readonly docked?: boolean;
  readonly subtitleStyle?: StyleProp<TextStyle>;
}

/** The playing entry's title and summary. */
export function ContentInfo({ content, value, docked = false, subtitleStyle }: ContentInfoProps) {
  const prefix = docked ? 'docked_player_' : '';
  // Depends on the setting alone, not on whether the entry has a summary.
  const hasSubtitle = !!value(`${prefix}subtitle`);
  // A missing setting gives one line, and a setting of 5 gives two. In the docked player, a
  // subtitle limits the title to one line: at the fallback line height, both take 18 + 18 = 36 of
  // the 40 available.
  const numberOfLines = clamp(toNumber(value(`${prefix}title_number_of_lines`)) ?? 1, 1, 2);

  const transformed = (name: string, text: string | undefined) =>
    textTransform(value(`${prefix}${name}_text_transform`) as string | null, text);
  // For the docked title, the colour comes from `docked_player_title_color` and the measures from
  // keys that start with `docked_player_title_`. The numbers here apply only where the
  // configuration has none.
  const styleOf = (name: string, fontSize: number): StyleProp<TextStyle> => [
    { textAlign: 'left', color: value(`${prefix}${name}_color`) as string },
    textStyle(value, prefix + name, { lineHeight: 18, letterSpacing: 0, fontSize }),
  ];

  return (
    <View style={styles.column}>
      {!!value(`${prefix}title`) && (
        <Label
          numberOfLines={docked && hasSubtitle ? 1 : numberOfLines}
          style={[
            styleOf('title', 16),
            { marginBottom: toNumber(value(`${prefix}title_margin_bottom`)) ?? 0 },
          ]}
        >
          {transformed('title', content.title)}
        </Label>
      )}
      {hasSubtitle && (
        <Text numberOfLines={1} style={[styleOf('subtitle', 13), subtitleStyle]}>
          {transformed('subtitle', content.summary)}
        </Text>
      )}
    </View>
  );
}

/**
 * The same height as the row in `TransportInfo`, whichever of the two lines are shown.
 */
const styles = StyleSheet.create({ column: { height: 40, justifyContent: 'center' } });
