import { Activity, memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ComponentsMap } from '../../screens/river/ComponentsMap';
import { THUMB_ROOM } from './playerArea';
import { useFilmScreen } from './useFilmScreen';
import { useLateDrawing } from './useLateDrawing';

/** In milliseconds. On a good network, the film shows its first picture within this time. */
const DRAWN_AFTER = 350;

interface PlayerDetailsProps {
  /** False in full screen: the river is hidden but stays mounted, so that it reappears at once. */
  readonly isShown: boolean;
  readonly backgroundColor: string | undefined;
  readonly isTabletLandscape: boolean;
}

/** The river (rows of content) of the screen that the film was opened on, below or beside the player. */
export const PlayerDetails = memo((props: PlayerDetailsProps) => {
  const { isShown, backgroundColor, isTabletLandscape } = props;
  const river = useFilmScreen(true);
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
