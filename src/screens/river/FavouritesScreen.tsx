import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { favoritesListener, getAllFavorites } from '../../core/bridge/localFavourites';
import { useCurrentScreenData } from '../../core/navigation/useCurrentScreenData';
import { Spinner } from '../../core/theme/Spinner';
import { useTheme } from '../../core/theme/ThemeManager';
import type { RiverRecord, UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { useLocalizedStrings } from '../../core/utils/localization';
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

/** Follows the local favourites; nothing until they have been read. A list that cannot be read counts as empty. */
function useFavouritesCount(): number | undefined {
  const [count, setCount] = useState<number>();

  useEffect(() => {
    const follow = (entries: readonly PipesEntry[]) => setCount(entries.length);
    favoritesListener.on('FAVORITES_CHANGED', follow);
    getAllFavorites().then(follow, () => follow([]));
    return () => void favoritesListener.removeHandler('FAVORITES_CHANGED', follow);
  }, []);
  return count;
}
