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
import { useMenuMeanwhile } from './chrome/useMenuMeanwhile';
import { DEFAULT, getNumberOfLines, getStyles } from './emptyTextStyles';
import { FAVOURITES } from './feed/dataSource';

/** The viewer's favourites, drawn by the screen's first component. */
export function Favorites({ screenData }: { screenData: unknown }) {
  const { id, ui_components = [] } = (screenData ?? {}) as Partial<RiverRecord>;
  const count = useFavouritesCount();
  const components = useMemo(() => ui_components.slice(0, 1).map(withFavourites), [ui_components]);

  if (count === undefined) return <Spinner />;
  return count > 0 ? <ComponentsMap riverId={id} riverComponents={components} /> : <NoFavourites />;
}

/** The feed gives way to the favourites; where a tapped one leads stays as published. */
const withFavourites = (component: UIComponentRecord): UIComponentRecord => ({
  ...component,
  data: { type: FAVOURITES, target: component.data?.target, connected: component.data?.connected },
});

function NoFavourites() {
  const theme = useTheme();
  const screen = useCurrentScreenData() as Partial<RiverRecord> | undefined;
  const texts = useLocalizedStrings({ localizations: screen?.localizations });
  useMenuMeanwhile();
  const { container, emptyText } = getStyles(screen?.styles, theme);

  return (
    <View style={container}>
      <Label style={emptyText} numberOfLines={getNumberOfLines(screen?.styles)}>
        {texts.favorites_empty_text || DEFAULT.text}
      </Label>
    </View>
  );
}

/** Nothing until the favourites have been read. A list that cannot be read counts as empty. */
function useFavouritesCount(): number | undefined {
  const { data, error } = useFeedLoader({ feedUrl: FAVOURITES, pipesOptions: LOCAL_FAVOURITES });
  return data?.entry?.length ?? (error ? 0 : undefined);
}

const LOCAL_FAVOURITES = { loadLocalFavorites: true, clearCache: true };
