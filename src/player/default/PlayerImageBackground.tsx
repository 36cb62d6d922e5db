/*
 * Puts a still picture beneath the player view, if the settings name an image key and the entry
 * has a picture for it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { imageSrcFromMediaItem } from '../../cells/engine/dataFunctions';
import type { PipesEntry } from '../../core/types/feed';
import { Picture } from '../../host/views/Picture';
import type { PlayerConfiguration } from '../core/types';

interface PlayerImageBackgroundProps {
  readonly configuration: PlayerConfiguration;
  readonly entry: PipesEntry;
  readonly children: ReactNode;
}

/** Shows the entry's picture behind a video that has not started. */
export function PlayerImageBackground({ configuration, entry, children }: PlayerImageBackgroundProps) {
  const key = configuration.player_preview_image_key as string | undefined;
  // Without a key, the children come back without a wrapper. With a key but no picture, the
  // wrapper stays and only the picture is left out.
  if (!key) return children;
  const uri = imageSrcFromMediaItem(entry, key);
  return (
    <View style={StyleSheet.absoluteFill}>
      {uri ? <Picture uri={uri} style={StyleSheet.absoluteFill} /> : null}
      {children}
    </View>
  );
}
