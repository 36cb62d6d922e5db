/*
 * Shows the playback position as a bar, with the times beside it unless the programme is live. The
 * times are not kept in React state: each timeupdate event only forces a new render, which reads
 * them from playerManager again.
 */
import { useEffect, useReducer } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { playerManager } from '../../../core/playerManager';
import type { ControlStyles } from '../look/parsedStyles';
import { formatTimeDisplay } from './formatTimeDisplay';

interface ProgressBarProps {
  readonly isLive: boolean;
  readonly styles: ControlStyles;
}

/** The progress bar, between the elapsed and the remaining time. */
export function ProgressBar({ isLive, styles: look }: ProgressBarProps) {
  const { currentTime, duration } = usePlaybackTime();
  // A missing or zero duration gives 0, which avoids a division by zero. A time of 45 out of 120
  // gives 37.5, rounded to 38.
  const percent = duration ? Math.round(((currentTime ?? 0) / duration) * 100) : 0;
  const time = [styles.time, look.time];
  return (
    <View style={styles.box}>
      {!isLive && (
        <Text testID="player-elapsed" style={time}>
          {formatTimeDisplay(currentTime)}
        </Text>
      )}
      <View style={styles.track}>
        <View testID="player-progress" style={[styles.fill, look.progress, { width: `${percent}%` }]} />
      </View>
      {!isLive && (
        <Text style={time}>
          {duration === undefined ? '' : formatTimeDisplay(duration - (currentTime ?? 0))}
        </Text>
      )}
    </View>
  );
}

function usePlaybackTime() {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    // Kept in a constant so that the cleanup removes the same function that was added.
    const follow = () => draw();
    playerManager.on('timeupdate', follow);
    return () => void playerManager.removeHandler('timeupdate', follow);
  }, []);
  // Read during rendering, so a render for another reason also shows the current values.
  return { currentTime: playerManager.getCurrentTime(), duration: playerManager.getDuration() };
}

const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', marginStart: 43 },
  time: { width: 100, textAlign: 'center', color: '#efefef' },
  track: {
    flex: 1,
    height: 8,
    marginHorizontal: 30,
    borderRadius: 4,
    backgroundColor: 'rgba(239,239,239, 0.3)',
    overflow: 'hidden',
  },
  fill: { height: 7, marginTop: 1, borderTopStartRadius: 4, borderBottomStartRadius: 4 },
});
