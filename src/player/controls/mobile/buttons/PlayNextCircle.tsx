/*
 * Draws the optional skip picture and the progress ring in one 40 by 40 box, with colours,
 * duration and picture taken from the play-next settings.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../../host/views/Picture';
import { ProgressRing } from '../../ProgressRing';
import { usePlayNextConfiguration } from './usePlayNextConfiguration';

/** The icon of the docked player's play-next button, in a ring that shows the remaining time. */
export function PlayNextCircle({ percentsOfComplete }: { percentsOfComplete: number }) {
  const { totalDuration, circularProgressColor, circularTotalColor, skipButtonAsset } =
    usePlayNextConfiguration();
  return (
    <View style={styles.layer}>
      {skipButtonAsset ? (
        <Picture uri={skipButtonAsset} resizeMode="contain" fadeDuration={0} style={styles.picture} />
      ) : null}
      <ProgressRing
        percentsOfComplete={percentsOfComplete}
        totalDuration={totalDuration}
        progressColor={circularProgressColor}
        totalColor={circularTotalColor}
      />
    </View>
  );
}

/**
 * The layer is absolute, so it takes no room from the icon in the same button. The picture is
 * absolute too, so it does not push the ring down.
 */
const SIDE = { width: 40, height: 40 };
const styles = StyleSheet.create({
  layer: { ...SIDE, position: 'absolute' },
  picture: { ...SIDE, position: 'absolute' },
});
