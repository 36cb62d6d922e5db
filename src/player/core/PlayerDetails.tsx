import { Activity, memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTargetScreenData } from '../../core/navigation/useCurrentScreenData';
import type { PipesEntry } from '../../core/types/feed';
import { ComponentsMap } from '../../screens/river/ComponentsMap';
import { THUMB_ROOM } from './playerArea';
import { useLateDrawing } from './useLateDrawing';

/** In milliseconds. On a good network, the film shows its first picture within this time. */
const DRAWN_AFTER = 350;

interface PlayerDetailsProps {
  /** False in full screen: the river is hidden but stays mounted, so that it reappears at once. */
  readonly isShown: boolean;
  readonly entry: PipesEntry;
  readonly backgroundColor: string | undefined;
  readonly isTabletLandscape: boolean;
}

/** The river (rows of content) of the playing entry's screen, below or beside the player. */
export const PlayerDetails = memo((props: PlayerDetailsProps) => {
  const { isShown, entry, backgroundColor, isTabletLandscape } = props;
  const river = useTargetScreenData(entry);
  const isDrawn = useLateDrawing(DRAWN_AFTER);
  const { top } = useSafeAreaInsets();
  const spacing: ViewStyle = isTabletLandscape
    ? { marginTop: -top, paddingTop: top + 20 }
    : { marginTop: -THUMB_ROOM };

  return (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      <View style={[{ flex: 1, backgroundColor }, spacing]}>
        {river && isDrawn ? (
          <ComponentsMap riverId={river.id} riverComponents={river.ui_components ?? []} />
        ) : null}
      </View>
    </Activity>
  );
});
