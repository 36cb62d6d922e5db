import { memo, useDeferredValue } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTargetScreenData } from '../../core/navigation/useCurrentScreenData';
import type { PipesEntry } from '../../core/types/feed';
import { ComponentsMap } from '../../screens/river/ComponentsMap';
import { THUMB_ROOM } from './playerArea';

interface PlayerDetailsProps {
  readonly entry: PipesEntry;
  readonly backgroundColor: string | undefined;
  readonly isTabletLandscape: boolean;
}

/** The river of the playing entry's screen, below the player or beside it. */
export const PlayerDetails = memo(({ entry, backgroundColor, isTabletLandscape }: PlayerDetailsProps) => {
  const river = useTargetScreenData(entry);
  // The video starts first: a river takes long to draw, and can wait.
  const isDrawn = useDeferredValue(true, false);
  const { top } = useSafeAreaInsets();
  const spacing: ViewStyle = isTabletLandscape
    ? { marginTop: -top, paddingTop: top + 20 }
    : { marginTop: -THUMB_ROOM };

  return (
    <View style={[{ flex: 1, backgroundColor }, spacing]}>
      {river && isDrawn ? (
        <ComponentsMap riverId={river.id} riverComponents={river.ui_components ?? []} />
      ) : null}
    </View>
  );
});
