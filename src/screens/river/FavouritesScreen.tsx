/*
 * Counts the local favourites first and then chooses between a spinner, an empty text and a
 * component list. The count and the list both use the FAVOURITES source, but the list loads it
 * through the rewritten component record. The empty view takes its texts and styles from the
 * current screen's record instead of from `screenData`.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useCurrentScreenData } from '../../core/navigation/useCurrentScreenData';
import { Spinner } from '../../core/theme/Spinner';
import { useTheme } from '../../core/theme/ThemeManager';
import type { RiverRecord, UIComponentRecord } from '../../core/types/configuration';
import { useLocalizedStrings } from '../../core/utils/localization';
import { useFeedLoader } from '../../feeds/useFeedLoader';
import { Label } from '../../host/views/Label';
import { ComponentsMap } from './ComponentsMap';
import { useMenuIfEmpty } from './chrome/useMenuIfEmpty';
import { DEFAULT, getNumberOfLines, getStyles } from './emptyTextStyles';
import { FAVOURITES } from './feed/dataSource';

/** Shows the viewer's favourites in the screen's first component, without the screen's other components. */
export function Favorites({ screenData }: { screenData: unknown }) {
  const { id, ui_components = [] } = (screenData ?? {}) as Partial<RiverRecord>;
  const count = useFavouritesCount();
  // A record with components a and b becomes a list with only a, and an empty record gives an
  // empty list. The memo keeps the same array between renders while `ui_components` is unchanged,
  // so the rows are not computed again.
  const components = useMemo(() => ui_components.slice(0, 1).map(withFavourites), [ui_components]);

  if (count === undefined) return <Spinner />;
  return count > 0 ? <ComponentsMap riverId={id} riverComponents={components} /> : <NoFavourites />;
}

/** Replaces the component's published feed with the favourites. Taps still open the published `target`. */
const withFavourites = (component: UIComponentRecord): UIComponentRecord => ({
  ...component,
  data: { type: FAVOURITES, target: component.data?.target, connected: component.data?.connected },
});

function NoFavourites() {
  const theme = useTheme();
  const screen = useCurrentScreenData() as Partial<RiverRecord> | undefined;
  const texts = useLocalizedStrings({ localizations: screen?.localizations });
  useMenuIfEmpty();
  const { container, emptyText } = getStyles(screen?.styles, theme);

  return (
    <View style={container}>
      <Label style={emptyText} numberOfLines={getNumberOfLines(screen?.styles)}>
        {texts.favorites_empty_text || DEFAULT.text}
      </Label>
    </View>
  );
}

/** Returns undefined until the favourites have been read, and 0 if they cannot be read. */
function useFavouritesCount(): number | undefined {
  const { data, error } = useFeedLoader({ feedUrl: FAVOURITES, pipesOptions: LOCAL_FAVOURITES });
  // Loaded data takes priority over an error: two entries give 2 and an empty list gives 0.
  // Without a list, an error gives 0 and no error gives undefined, which keeps the spinner.
  return data?.entry?.length ?? (error ? 0 : undefined);
}

/**
 * Defined outside the hook, so that each render passes the same object.
 */
const LOCAL_FAVOURITES = { loadLocalFavorites: true, clearCache: true };
