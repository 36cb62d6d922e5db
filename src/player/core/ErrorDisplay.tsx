/*
 * Shows one centred message over the whole window, with its text from the store's localizations
 * and its background from the theme. The label colour comes from the app's styles document if the
 * caller passes one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { styleKeys } from '../../cells/engine/styleKeys';
import { useStoreState } from '../../core/store/bindings';
import { getAppStylesColor } from '../../core/theme/configurationValues';
import { useTheme } from '../../core/theme/ThemeManager';
import type { StylesDocument } from '../../core/types/configuration';
import { useDimensions } from '../../core/utils/dimensions';
import { getLocalizations } from '../../core/utils/localization';

/** Covers the window with a message that the stream cannot be played. */
export function ErrorDisplay({ styles: appStyles }: { readonly styles?: StylesDocument }) {
  const localizations = useStoreState((state) => state.localizations);
  const { app_background_color } = useTheme();
  // Without a styles document, or without this section in it, the label is grey '#aaa'.
  const section = appStyles?.[styleKeys.style_namespace];
  const color = section ? getAppStylesColor('loading_error_label', section) : '#aaa';

  // The layer is absolute but names no edges, so the window's dimensions must supply its size.
  return (
    <View
      style={[styles.layer, useDimensions('window'), { backgroundColor: app_background_color as string }]}
    >
      <Text style={[styles.message, { color }]}>
        {getLocalizations({ localizations })?.stream_error_message ?? 'Cannot play stream'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', zIndex: 100, alignItems: 'center', justifyContent: 'center' },
  message: { fontSize: 36, textAlign: 'center' },
});
