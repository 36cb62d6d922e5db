import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../core/focus/ActionButton';
import { MIRRORED } from '../../core/layout/mirrored';
import { Unmirrored } from '../../core/layout/Unmirrored';
import { useIsRTL } from '../../core/utils/localization';
import { platformSelect } from '../../core/utils/platform';

/** The bar's styles, as configured for the plugin's screen. */
export interface BarStyles {
  readonly background_color?: string;
  readonly back_button_image?: string;
  readonly close_button_image?: string;
  readonly title_font_color?: string;
  readonly title_font_android?: string;
  readonly title_font_ios?: string;
  readonly title_font_size?: number;
}

export interface BarState {
  /** A button without a handler is not shown. */
  readonly backHandler: (() => void) | null;
  readonly closeHandler: (() => void) | null;
  readonly title: string;
}

const EMPTY_BAR: BarState = { backHandler: null, closeHandler: null, title: '' };

/** The bar at the top of a full-screen flow, with a back button, a title and a close button. */
export function BarView({
  screenStyles,
  barState: { backHandler, closeHandler, title } = EMPTY_BAR,
}: {
  screenStyles: BarStyles;
  barState?: BarState;
}) {
  // the bar keeps the reading direction of its first render
  const [isRTL] = useState(useIsRTL());
  const { background_color, back_button_image, close_button_image } = screenStyles;

  return (
    <Unmirrored style={[layout.bar, isRTL && MIRRORED, { backgroundColor: background_color }]}>
      <BarButton label="Back" onPress={backHandler} imageUrl={back_button_image} />
      {/* mirrored a second time, so that the title can be read */}
      <View style={[layout.title, isRTL && MIRRORED]}>
        <Text style={[layout.titleText, titleStyle(screenStyles)]}>{title}</Text>
      </View>
      <BarButton label="Close" onPress={closeHandler} imageUrl={close_button_image} />
    </Unmirrored>
  );
}

interface BarButtonProps {
  readonly label: string;
  readonly onPress: (() => void) | null;
  readonly imageUrl?: string;
}

const BarButton = ({ onPress, ...button }: BarButtonProps) =>
  onPress ? <ActionButton onPress={onPress} {...button} /> : <View style={layout.space} />;

const titleStyle = ({
  title_font_color,
  title_font_android,
  title_font_ios,
  title_font_size,
}: BarStyles) => ({
  color: title_font_color,
  fontFamily: platformSelect({ android: title_font_android, ios: title_font_ios }),
  fontSize: title_font_size || 20,
});

const layout = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  space: { width: 50, height: 50 },
  title: { flex: 1, height: 50, justifyContent: 'center' },
  titleText: { fontWeight: 'bold', textAlign: 'center', textAlignVertical: 'center' },
});
