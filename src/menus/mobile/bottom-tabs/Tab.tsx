/*
 * Draws one tab and opens its screen when pressed. The label sits below the icon, or beside it on
 * a tablet in landscape if the configuration asks for that. The tab does not decide whether it is
 * selected: a press only calls `openTab`, and the new selection comes back from the bar as a prop.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Unmirrored } from '../../../core/layout/Unmirrored';
import { findRiver } from '../../../core/navigation/routes';
import { useNavigationSource } from '../../../core/navigation/useNavigation';
import { appStore } from '../../../core/store/appStore';
import type { NavItemRecord } from '../../../core/types/configuration';
import { useIsTablet, useOrientation } from '../../../core/utils/dimensions';
import { useIsRTL, useLocalizedStrings } from '../../../core/utils/localization';
import { platformSelect } from '../../../core/utils/platform';
import { Picture } from '../../../host/views/Picture';
import type { TabsConfiguration } from './manifest';
import { openTab } from './openTab';
import { getIcons } from './tabs';

/**
 * `tabHeight` is the height without the bar's border and bottom inset.
 */
interface Props {
  readonly item: NavItemRecord;
  readonly selected: boolean;
  readonly configuration: TabsConfiguration;
  readonly tabWidth: number;
  readonly tabHeight: number;
}

const ICON_SIZE = 24;
/**
 * With the icon and the gap of 3, a stacked label needs 24 + 3 + 14 = 41, which fits into the
 * tab's height of 49 on iOS and 56 elsewhere.
 */
const LINE_HEIGHT = 14;
const INLINE_LINE_HEIGHT = 32;

export function Tab({ item, selected, configuration, tabWidth, tabHeight }: Props) {
  const { inline_tab_label, title_label_toggle: hasTitle, ripple_color } = configuration;
  // The hook stands to the left of `&&` so that it runs at every render. With the operands swapped
  // it would be skipped whenever the option is off, which breaks React's rule on the order of
  // hooks. The same holds for `useIsRTL` in the next line.
  const isInline = useHorizontalLayout() && inline_tab_label;
  const isReversed = useIsRTL() && inline_tab_label;
  const { localized_label } = useLocalizedStrings({ localizations: item.localizations });
  const { get: getNavigator } = useNavigationSource();

  // The screens and the navigator are fetched at the time of the press, so the tab uses the
  // current ones and need not render again when they change.
  const press = () => {
    // A target of `null` is turned into `undefined`, as for an item without data.
    const river = findRiver({ screen_id: item.data?.target ?? undefined, rivers: appStore.get('rivers') });
    openTab({ item, river, navigator: getNavigator() });
  };

  // The title is also the accessible name of the tab, so it is needed even when
  // `title_label_toggle` hides the text.
  const title = localized_label || item.title;
  // The image and the label are laid out inside `Unmirrored`, where the order for right-to-left
  // languages is chosen explicitly with `inlineReversed`. The separator is drawn only if there is
  // a label beside the icon for it to keep apart.
  return (
    <View style={[layout.tab, { width: tabWidth, height: tabHeight }]}>
      <Pressable
        onPress={press}
        role="tab"
        aria-label={title}
        aria-selected={selected}
        android_ripple={ripple_color ? { color: ripple_color, borderless: true } : undefined}
        testID="tabContentWrapper"
      >
        <Unmirrored
          style={[layout.content, isInline && (isReversed ? layout.inlineReversed : layout.inline)]}
        >
          <Picture
            uri={getIcons(item.assets)[selected ? 'selected' : 'default']}
            style={layout.icon}
            fadeDuration={0}
            resizeMode="contain"
          />
          {hasTitle && isInline ? (
            <View style={{ width: configuration.separator_width_for_horizontal_layout }} />
          ) : null}
          {hasTitle ? (
            <Text numberOfLines={1} style={[layout.title, titleStyle(configuration, selected, isInline)]}>
              {title}
            </Text>
          ) : null}
        </Unmirrored>
      </Pressable>
    </View>
  );
}

/** Whether a tab's icon and label can be side by side: only on tablets in landscape. */
function useHorizontalLayout(): boolean {
  // Called on a line of its own, because behind the `&&` below it would be skipped on phones.
  const orientation = useOrientation();
  return useIsTablet() && orientation === 'landscape';
}

/**
 * An inline label gets the taller line of 32 instead of 14. Font, size and letter spacing have
 * separate settings for iOS, and the Android ones serve every other platform.
 */
const titleStyle = (configuration: TabsConfiguration, selected: boolean, isInline: boolean) => ({
  color: selected ? configuration.title_active_font_color : configuration.title_default_font_color,
  lineHeight: isInline ? INLINE_LINE_HEIGHT : LINE_HEIGHT,
  ...platformSelect({
    ios: {
      fontFamily: configuration.title_ios_font_selector as string,
      fontSize: configuration.title_ios_font_size,
      letterSpacing: configuration.title_ios_letter_spacing,
    },
    default: {
      fontFamily: configuration.title_android_font_selector as string,
      fontSize: configuration.title_android_font_size,
      letterSpacing: configuration.title_android_letter_spacing,
    },
  }),
});

/**
 * The inline styles are applied after `content` and reset its gap of 3 to 0, so that the
 * configured separator alone sets the distance between icon and label.
 */
const layout = StyleSheet.create({
  tab: { flex: 1, justifyContent: 'center' },
  content: { alignItems: 'center', justifyContent: 'center', gap: 3 },
  inline: { flexDirection: 'row', gap: 0 },
  inlineReversed: { flexDirection: 'row-reverse', gap: 0 },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  title: { textAlign: 'center' },
});
