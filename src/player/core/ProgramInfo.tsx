/*
 * Draws a logo, a title and a summary in a fixed-size block, centred in an overlay as large as the
 * video. Colours come from the app's styles and fonts from the plugin configuration, each with a
 * built-in fallback. For audio content only the logo remains.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { styleKeys } from '../../cells/engine/styleKeys';
import { getAppStylesColor } from '../../core/theme/configurationValues';
import type { StylesDocument } from '../../core/types/configuration';
import type { Size } from '../../core/utils/deviceShape';
import { getPlatform } from '../../core/utils/platform';
import { Picture } from '../../host/views/Picture';
import type { PlayerConfiguration } from './types';

interface ProgramInfoProps {
  readonly title?: string;
  readonly subtitle?: string;
  readonly logo?: string;
  readonly isAudioContent?: boolean;
  readonly plugin_configuration?: PlayerConfiguration;
  readonly videoStyle?: Partial<Size>;
  readonly styles?: StylesDocument;
}

const LIGHT = '#EFEFEF';

/** Shows the entry's title and summary over a paused player that has no controls. */
export function ProgramInfo({
  title = '',
  subtitle = '',
  logo,
  isAudioContent = false,
  plugin_configuration = {},
  videoStyle = {},
  styles: appStyles,
}: ProgramInfoProps) {
  // The universal styles are asked first, then the namespaced ones. A result that is still empty
  // is replaced at the place of use, by LIGHT for texts and by transparent for the overlay.
  const colour = (key: string) =>
    getAppStylesColor(key, appStyles?.universal) ||
    getAppStylesColor(key, appStyles?.[styleKeys.style_namespace]);
  // Configured fonts apply on tvOS only; elsewhere the given size is used. For the title, the key
  // is `tv_os_video_player_title_font_size`: "52" gives 52, while a missing or non-numeric value
  // becomes NaN and falls back to 48.
  const font = (text: 'title' | 'summary', fontSize: number): TextStyle => {
    if (getPlatform() !== 'tvos') return { fontSize };
    const prefix = `tv_os_video_player_${text}_font`;
    return {
      fontFamily: plugin_configuration[`${prefix}_family`] as string | undefined,
      fontSize: Number(plugin_configuration[`${prefix}_size`]) || fontSize,
    };
  };

  return (
    <View
      style={[
        styles.overlay,
        videoStyle,
        { backgroundColor: colour('player_overlay_color') || 'transparent' },
      ]}
    >
      <View style={styles.block}>
        {!!logo && <Picture uri={logo} style={styles.logo} />}
        {!isAudioContent && (
          <>
            <Text
              numberOfLines={1}
              style={[styles.title, font('title', 48), { color: colour('player_title_text') || LIGHT }]}
            >
              {title}
            </Text>
            <Text
              style={[styles.subtitle, font('summary', 24), { color: colour('player_info_text') || LIGHT }]}
            >
              {subtitle}
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The overlay has no size of its own and takes it from `videoStyle`. With pointerEvents 'none',
 * touches pass through to what lies below.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  block: {
    width: 1696,
    height: 226,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 22,
  },
  logo: { width: 96, height: 72 },
  title: {
    height: 90,
    paddingVertical: 10,
    fontWeight: 'bold',
    textShadowColor: 'rgba(0,0,0, 0.8)',
    textShadowOffset: { width: 1, height: 1 },
    textShadowRadius: 5,
  },
  subtitle: { marginTop: 10, fontWeight: 'normal' },
});
