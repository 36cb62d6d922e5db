/*
 * Resolves the audio settings once for both layouts, then picks the television screen or the plain
 * background for phones and tablets.
 */
import { useMemo } from 'react';
import type { PipesEntry } from '../../../core/types/feed';
import type { Size } from '../../../core/utils/deviceShape';
import { isTV } from '../../../core/utils/platform';
import type { PlayerConfiguration } from '../types';
import { AudioBackground } from './AudioBackground';
import { AudioScreenTV } from './AudioScreenTV';
import { getAudioConfiguration } from './audioConfiguration';

interface AudioPlayerProps {
  readonly audio_item: PipesEntry;
  readonly plugin_configuration?: PlayerConfiguration;
  readonly style?: Size;
}

/** The picture in the player's area while an audio entry plays. */
export function AudioPlayer({ audio_item, plugin_configuration, style }: AudioPlayerProps) {
  // The fallback object is created inside the callback: as a dependency, a fresh `{}` would differ
  // on each render and defeat the memo.
  const config = useMemo(
    () => getAudioConfiguration(audio_item, plugin_configuration ?? {}),
    [audio_item, plugin_configuration],
  );
  // `style` reaches only the background; the television screen takes its size from its own canvas.
  return isTV() ? (
    <AudioScreenTV entry={audio_item} config={config} />
  ) : (
    <AudioBackground config={config} style={style} />
  );
}
