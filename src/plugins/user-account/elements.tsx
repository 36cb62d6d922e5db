/*
 * Provides the small views of the account component: text lines, buttons and the user's picture.
 * Their settings are found by a key prefix, and the helpers of `elementStyles` turn them into
 * styles. Those styles come last in the style lists, so they override the defaults defined here,
 * and a setting left empty keeps the default.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '../../core/focus/PressArea';
import type { Section } from '../../core/types/configuration';
import { platformSelect } from '../../core/utils/platform';
import { Picture } from '../../host/views/Picture';
import { mapLabelKeyToStyle, mapViewKeyToStyle, valueFromObject } from './elementStyles';

interface ElementProps {
  readonly styles: Section;
  /** The keys of the element's settings begin with this text. */
  readonly styleKey: string;
}

/**
 * Renders nothing for a missing or empty text, so no blank line with its margin of 8 remains.
 */
export const TextView = ({ styles, styleKey, text }: ElementProps & { readonly text?: string | null }) =>
  text ? (
    <Text numberOfLines={1} style={[layout.text, layout.line, mapLabelKeyToStyle(styles, styleKey)]}>
      {text}
    </Text>
  ) : null;

export const InfoView = ({ styles, title, text }: { styles: Section; title: string; text: string }) => (
  <View style={layout.centred}>
    <TextView styles={styles} styleKey="info_label" text={title} />
    <TextView styles={styles} styleKey="info_label_description" text={text} />
  </View>
);

interface ButtonProps extends ElementProps {
  /**
   * Becomes the `testID`. Without it the style key is used, so buttons that share a style key need
   * their own ids to be told apart.
   */
  readonly id?: string;
  readonly text: string;
  readonly onPress: () => void;
}

/**
 * Both the style and the content are functions of `isActive`, so the colours, the picture and the
 * label switch to their `_focused` settings together.
 */
export const Button = ({ styles, styleKey, id = styleKey, text, onPress }: ButtonProps) => (
  <PressArea
    testID={id}
    onPress={onPress}
    style={(isActive) => [layout.button, BUTTON_SIZE, mapViewKeyToStyle(styles, styleKey, isActive)]}
  >
    {(isActive) => {
      // The picture fills the button and is drawn before the label, which therefore lies on top of
      // it.
      const background = valueFromObject(styles, `${styleKey}_background_image`, isActive);
      return (
        <>
          {background ? (
            <Picture uri={String(background)} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          ) : null}
          <Text numberOfLines={1} style={[layout.text, mapLabelKeyToStyle(styles, styleKey, isActive)]}>
            {text}
          </Text>
        </>
      );
    }}
  </PressArea>
);

/**
 * Shows the placeholder picture named in the layout, or nothing without one. Only the bottom
 * margin is taken from the `user_image` styles; the size is fixed for the platform.
 */
export function UserPhoto({ styles }: { styles: Section }) {
  const { user_image_placeholder: uri } = styles;
  const { marginBottom } = mapViewKeyToStyle(styles, 'user_image');
  return uri ? <Picture uri={String(uri)} style={[PHOTO_SIZE, { marginBottom }]} /> : null;
}

const phone = { button: { height: 34, maxWidth: '100%' }, photo: { width: 55, height: 55 } } as const;
const television = { button: { height: 73 }, photo: { width: 150, height: 150 } } as const;
/**
 * Platforms other than `ios` and `android` fall to the default and get the television sizes.
 */
const { button: BUTTON_SIZE, photo: PHOTO_SIZE } = platformSelect<typeof phone | typeof television>({
  ios: phone,
  android: phone,
  default: television,
});

/**
 * `overflow: 'hidden'` on the button cuts its background picture to the configured corner radius.
 */
const layout = StyleSheet.create({
  centred: { alignItems: 'center' },
  button: { justifyContent: 'center', overflow: 'hidden' },
  text: { textAlign: 'center' },
  line: { marginBottom: 8 },
});
