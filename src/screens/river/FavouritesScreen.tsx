import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { favoritesListener, getAllFavorites } from '../../core/bridge/localFavourites';
import { useCurrentScreenData } from '../../core/navigation/useCurrentScreenData';
import { withNavigator } from '../../core/navigation/useNavigation';
import { Spinner } from '../../core/theme/Spinner';
import { useTheme } from '../../core/theme/ThemeManager';
import type { RiverRecord, UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import { useLocalizedStrings } from '../../core/utils/localization';
import { Label } from '../../host/views/Label';
import { ComponentResolver } from './ComponentResolver';
import { DEFAULT, getNumberOfLines, getStyles } from './emptyTextStyles';

/** The viewer's favourites, drawn by the screen's first component. */
export function Favorites({ screenData }: { screenData: unknown }) {
  const feed = useFavouritesFeed();
  const component = (screenData as RiverRecord | undefined)?.ui_components?.[0];
  return feed ? <FavoritesComponent component={component} feed={feed} /> : <Spinner />;
}

function FavoritesComponent({ component, feed }: { component?: UIComponentRecord; feed: PipesFeed }) {
  if (!feed.entry?.length) return <NoFavourites />;
  if (!component) return null;
  return (
    <ComponentResolver component={component} decorators={withNavigator}>
      {(Component, CellRenderer) => (
        <Component
          key={component.id}
          component={component}
          componentIndex={0}
          CellRenderer={CellRenderer}
          isScreenWrappedInContainer={false}
          vettoPipesData={{ data: feed }}
          onLoadFinished={noop}
        />
      )}
    </ComponentResolver>
  );
}

function NoFavourites() {
  const theme = useTheme();
  const screen = useCurrentScreenData() as Partial<RiverRecord> | undefined;
  const texts = useLocalizedStrings({ localizations: screen?.localizations });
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
function useFavouritesFeed(): PipesFeed | null {
  const [feed, setFeed] = useState<PipesFeed | null>(null);

  useEffect(() => {
    const show = (entry: readonly PipesEntry[]) =>
      setFeed({ type: { value: 'feed' }, title: 'Favorites', entry });
    favoritesListener.on('FAVORITES_CHANGED', show);
    getAllFavorites().then(show, () => show([]));
    return () => void favoritesListener.removeHandler('FAVORITES_CHANGED', show);
  }, []);
  return feed;
}

const noop = () => undefined;
