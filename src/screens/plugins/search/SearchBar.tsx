import { StatusBar, type StatusBarStyle, StyleSheet, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { populateConfigurationValues } from '../../../core/theme/configurationValues';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { Section } from '../../../core/types/configuration';
import { BackButtonIcon, CloseButtonIcon } from '../icons';
import { mobileFields } from './mobileFields';
import { SearchBarButton } from './SearchBarButton';

interface Props {
  readonly styles?: Section;
  readonly query: string;
  readonly setQuery: (query: string) => void;
  readonly onBack: () => void;
}

/** Replaces the nav bar on the search screen. iOS also reads the settings with "android" in their names. */
export function SearchBar({ styles, query, setQuery, onBack }: Props) {
  const { status_theme } = useTheme();
  const look = populateConfigurationValues(mobileFields, styles);
  const letters = {
    color: look.active_search_android_text_color,
    fontSize: look.search_android_font_size,
    fontFamily: look.search_android_font_family as string | undefined,
  };

  return (
    <SafeAreaView
      edges={['top', 'left', 'right']}
      style={{ backgroundColor: look.status_android_background_color }}
    >
      <StatusBar
        barStyle={status_theme as StatusBarStyle}
        backgroundColor={look.status_android_background_color}
      />
      <View style={[layout.bar, { backgroundColor: look.navbar_android_background_color }]}>
        <SearchBarButton
          testID="back-button"
          icon={look.back_android_icon_asset}
          Drawing={BackButtonIcon}
          color={letters.color}
          hasDirection
          onPress={onBack}
        />
        <TextInput
          testID="search_text_area"
          accessibilityLabel="search_text_area"
          returnKeyType="search"
          value={query}
          onChangeText={setQuery}
          // otherwise, browsers hand a mouse press on the field to the screen, which takes the focus away
          onStartShouldSetResponder={() => true}
          // an empty hint in the configuration stays empty and does not get the default text
          placeholder={styles?.search_hint_android_text === '' ? '' : look.search_hint_android_text}
          placeholderTextColor={look.search_hint_android_text_color}
          selectionColor={look.search_text_selection_android_color}
          cursorColor={look.search_text_selection_android_color}
          style={[layout.field, letters]}
        />
        {query ? (
          <SearchBarButton
            testID="clear-button"
            icon={look.clear_android_icon_asset}
            Drawing={CloseButtonIcon}
            color={letters.color}
            onPress={() => setQuery('')}
          />
        ) : null}
      </View>
    </SafeAreaView>
  );
}

const layout = StyleSheet.create({
  bar: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // without `minWidth`, a browser's text field grows with its letters and pushes the buttons off the screen
  field: { flex: 1, minWidth: 0, height: 56, marginHorizontal: 16 },
});
