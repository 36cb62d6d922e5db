/*
 * Turns remote-control focus and key presses into text entry. Pressing the focusable area focuses
 * the native text field, and moving the focus away blurs it again. Typed text goes out through
 * `setQuery` and comes back as `query`, which feeds both the label and the field, so the parent
 * owns the text. The styles are worked out anew from the settings whenever the focus or the query
 * changes.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { textTransform } from '../../../cells/engine/cellUtils';
import { Focusable } from '../../../core/focus/Focusable';
import type { Section } from '../../../core/types/configuration';
import { Picture } from '../../../host/views/Picture';
import { TextInputTv } from '../../../host/views/TextInputTv';
import { useScreenMargins } from '../../river/television/useScreenMargins';
import { searchBarLook } from './searchBarLook';

interface Props {
  readonly query: string;
  readonly setQuery: (query: string) => void;
  readonly settings: Section;
  readonly placeholder: string;
}

/** Shows the query in a label. The text field beside the label is invisible, and only opens the keyboard. */
export function TvSearchBar({ query, setQuery, settings, placeholder }: Props) {
  const field = useRef<TextInput>(null);
  // The bar is placed absolutely inside a screen that already begins `top` lower, so
  // `searchBarLook` subtracts this value from the configured position.
  const { top } = useScreenMargins();
  return (
    <Focusable
      id="search_input_group_id"
      onPress={() => field.current?.focus()}
      onBlur={() => field.current?.blur()}
    >
      {(isFocused) => {
        // Focus wins over content: a focused bar looks `focused` even when it is empty. Without
        // focus, "moon" gives `default` and an empty query gives `placeholder`.
        const look = searchBarLook(settings, isFocused ? 'focused' : query ? 'default' : 'placeholder', top);
        return (
          <View style={[look.place, look.indicator]}>
            <View aria-selected={isFocused} testID="search-bar" style={look.bar}>
              {settings.search_icon_asset_enabled ? (
                <Picture uri={String(look.icon.uri)} style={look.icon.style} fadeDuration={0} />
              ) : null}
              <View style={[styles.label, look.label]}>
                <Text numberOfLines={1} style={look.text}>
                  {textTransform(settings.search_label_text_transform as string, query || placeholder)}
                </Text>
                <TextInputTv
                  ref={field}
                  value={query}
                  onChangeText={setQuery}
                  accessibilityLabel={placeholder}
                  caretHidden
                  style={styles.field}
                />
              </View>
            </View>
          </View>
        );
      }}
    </Focusable>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1, flexDirection: 'row' },
  field: { flex: 1, backgroundColor: 'transparent', color: 'transparent' },
});
