/*
 * Shows a bar that slides in from the top edge with a message about the connection. The parent
 * decides through `hidden` when it is in view; the bar itself only animates between the two
 * positions. Texts, colours and letter styles come from the offline plugin's configuration, chosen
 * by `online`.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { textTransform } from '../../cells/engine/cellUtils';
import type { Manifest } from '../../core/manifest/types';
import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { Section } from '../../core/types/configuration';
import { getPlatform } from '../../core/utils/platform';
import { hostPlatform } from '../../host/device/platform';
import { Animated } from '../../host/motion/animated';
import { OFFLINE_EXPERIENCE } from './identifier';
import { lettersStyle } from './textStyle';
import { textFields, toastFields, toastTexts } from './toastFields';

export interface ConnectionBarProps {
  readonly hidden: boolean;
  /**
   * Null is treated like false: the offline text and colours are used.
   */
  readonly online: boolean | null;
  readonly dismiss?: () => void;
}

const manifest: Manifest = {
  custom_configuration_fields: toastFields,
  localizations: { fields: textFields(toastTexts) },
};

const SLIDE_DURATION = 300;
const IOS_BAR_HEIGHT = 44;
const BAR_HEIGHT = 56;

/** A bar at the top of the screen that says whether the device is online. */
export function ConnectionBar({ hidden, online, dismiss }: ConnectionBarProps) {
  const { configurationFields, localizations: texts } = usePluginConfiguration(OFFLINE_EXPERIENCE, manifest);
  const settings = configurationFields as Section;
  const { top } = useSafeAreaInsets();
  // Only on iOS does the bar extend beneath the status bar. With a top inset of 47 the height is
  // 47 + 44 = 91, and the same 47 as padding keeps the text below the inset. Elsewhere the height
  // is 56 with no padding.
  const statusBar = getPlatform() === 'ios' ? top : 0;
  const height = getPlatform() === 'ios' ? statusBar + IOS_BAR_HEIGHT : BAR_HEIGHT;
  const { opacity, position } = useSlide(hidden);

  const text = (online ? texts.online_toast_message : texts.offline_toast_message) ?? '';
  const { backgroundColor, color } = barColours(settings, online);
  // Follows the height: for a bar of 91, position 0 gives -91, just out of view, and 0.5 gives
  // -45.5.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });

  return (
    <Animated.View
      style={[styles.bar, { height, opacity, transform: [{ translateY }] }]}
      testID="connection-bar"
    >
      <Pressable
        accessibilityRole="alert"
        onPress={dismiss}
        style={[styles.content, { backgroundColor, paddingTop: statusBar }]}
      >
        <Text style={[lettersStyle(settings, 'offline_toast_message'), { color }]}>
          {textTransform(settings.offline_toast_message_text_transform as string, text)}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

/** Slides the bar: `position` is 0 above the screen and 1 in view. Above the screen, the bar is invisible. */
function useSlide(hidden: boolean) {
  // The state initialiser creates the value once, so a new render continues from the current
  // position.
  const [position] = useState(() => new Animated.Value(0));
  const [isResting, setResting] = useState(true);
  // Set while rendering, so the bar is already opaque when the slide starts. The check of
  // `isResting` ends the repeated render after one pass.
  if (!hidden && isResting) setResting(false);

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: hidden ? 0 : 1,
      duration: SLIDE_DURATION,
      useNativeDriver: hostPlatform.hasNativeAnimations,
    });
    // A slide that is stopped reports `finished` as false. So when the bar is shown again halfway
    // through hiding, the old slide cannot make it invisible.
    slide.start(({ finished }) => {
      if (finished && hidden) setResting(true);
    });
    // Stops the old slide before the next one starts, and also when the bar is unmounted.
    return () => slide.stop();
  }, [hidden, position]);

  return { opacity: isResting ? 0 : 1, position };
}

/**
 * The two keys are built differently. Online gives `offline_toast_online_background_color` and
 * `offline_toast_message_online_font_color`; offline gives
 * `offline_toast_offline_background_color` and `offline_toast_message_font_color`, without a word
 * for the state.
 */
const barColours = (settings: Section, online: boolean | null) => ({
  backgroundColor: settings[`offline_toast_${online ? 'online' : 'offline'}_background_color`] as string,
  color: settings[`offline_toast_message_${online ? 'online_' : ''}font_color`] as string,
});

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
