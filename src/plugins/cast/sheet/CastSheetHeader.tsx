/*
 * Draws the top of a cast view: a title beside a close button, and below them an optional summary.
 * The texts come from the calling view, while styles, line limits and the close picture come from
 * the settings.
 */
import { type ImageStyle, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Picture } from '../../../host/views/Picture';
import { boxStyle, textStyle } from '../elementStyles';
import type { CastConfiguration } from '../manifest';
import { assets } from './assets';

/** The props of every view of the cast sheet. */
export interface CastViewProps {
  readonly configuration: CastConfiguration;
  readonly onClose: () => void;
}

interface CastSheetHeaderProps extends CastViewProps {
  readonly title?: string;
  /**
   * When this is missing or empty, the text element is left out, so its margins take no space
   * either.
   */
  readonly summary?: string;
}

/**
 * The close picture falls back to the bundled cross when the `closeIcon` setting is missing or an
 * empty string.
 */
export function CastSheetHeader({
  configuration: { configurationFields: settings },
  title,
  summary,
  onClose,
}: CastSheetHeaderProps) {
  return (
    <>
      <View style={layout.row}>
        <Text
          numberOfLines={settings.titleNumberLines as number}
          style={[layout.title, textStyle(settings, 'title')]}
        >
          {title}
        </Text>
        <TouchableOpacity onPress={onClose} testID="cast-close" accessibilityLabel="Close">
          <Picture
            uri={(settings.closeIcon as string | undefined) || assets.close}
            resizeMode="contain"
            style={boxStyle(settings, 'closeIcon') as ImageStyle}
          />
        </TouchableOpacity>
      </View>
      {summary ? (
        <Text
          numberOfLines={settings.summaryNumberLines as number}
          style={[layout.summary, textStyle(settings, 'summary')]}
        >
          {summary}
        </Text>
      ) : null}
    </>
  );
}

/**
 * The title's `flex: 1` takes the width that the close button leaves, which keeps that button at
 * the row's end.
 */
const layout = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, textAlign: 'left' },
  summary: { textAlign: 'left' },
});
