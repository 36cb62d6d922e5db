/*
 * Fills the screen with an error: an optional picture, a title, a message and a column of buttons.
 * Callers can replace the texts, the styles and the buttons; without buttons of their own they get
 * one that leads to the home screen. The screen remembers the route on which it appeared and asks
 * its owner to dismiss the error once the route differs. It does not hide itself, so
 * `dismissError` has to remove it.
 */
import { useEffect, useState } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { pictures } from '../../config/drawings/friends';
import { PressArea } from '../../core/focus/PressArea';
import { useNavigation } from '../../core/navigation/useNavigation';
import { platformSelect } from '../../core/utils/platform';
import { Label } from '../../host/views/Label';
import { Picture } from '../../host/views/Picture';

/** A style given here replaces the whole default style of that element. */
export interface ErrorScreenStyles {
  readonly screen: ViewStyle;
  readonly component: ViewStyle;
  readonly asset: ImageStyle;
  readonly title: TextStyle;
  readonly message: TextStyle;
  readonly button: ViewStyle;
  /** Added to the style of the button while it is pressed or focused. `focusedText` is added to its text. */
  readonly focusedButton: ViewStyle;
  readonly buttonText: TextStyle;
  readonly focusedText: TextStyle;
}

/**
 * The text is also the React key of the button, so it must be unique among the buttons of one
 * screen.
 */
export interface ErrorScreenButton {
  readonly text: string;
  readonly onPress?: () => void;
}

export interface ErrorScreenProps {
  /**
   * Leaving this out gives the default title, while null or an empty string removes the element.
   * `message` follows the same rule.
   */
  readonly title?: string | null;
  readonly titleProps?: TextProps;
  readonly message?: string | null;
  readonly messageProps?: TextProps;
  readonly asset?: string;
  readonly assetEnabled?: boolean;
  /**
   * Replaces the "Go home" button instead of adding to it. An empty list shows no button at all.
   */
  readonly buttons?: readonly ErrorScreenButton[];
  readonly styles?: Partial<ErrorScreenStyles>;
  /**
   * May be called more than once for the same error, by the button and again after the route has
   * changed, so repeated calls must do no harm.
   */
  readonly dismissError?: () => void;
}

/** An error message that fills the screen, with a picture and buttons. */
export function ErrorScreen({
  title = 'Something went wrong',
  titleProps,
  message = 'The app has encountered an error.',
  messageProps,
  asset = pictures.error,
  assetEnabled = true,
  buttons,
  styles,
  dismissError,
}: ErrorScreenProps) {
  const { goHome, uncover, currentRoute } = useNavigation();
  // The initial state is kept from the first render, so this stays the route that failed while
  // `currentRoute` moves on.
  const [failedRoute] = useState(currentRoute);
  // A shallow merge: passing `title: { color: 'red' }` also loses the default font, size and
  // margin of the title.
  const look = { ...defaultStyles, ...styles };
  const goHomeButton = {
    text: 'Go home',
    // `uncover` comes before `goHome`, so that whatever lies on top is closed before the home
    // screen appears.
    onPress: () => {
      // closes the film, hook or sheet that has failed: above the home screen it would fail again
      uncover('link');
      goHome();
      dismissError?.();
    },
  };

  // going home takes a moment, and the failed screen would show the error again until then: so the error is
  // dismissed once the route has changed
  useEffect(() => {
    // On the first render both routes are equal, so nothing is dismissed. Any later change of
    // route counts, not only one made by the "Go home" button.
    if (currentRoute !== failedRoute) dismissError?.();
  }, [currentRoute, failedRoute, dismissError]);

  return (
    <View style={look.screen}>
      <View style={look.component}>
        {assetEnabled ? <Picture uri={asset} fadeDuration={0} style={look.asset} /> : null}
        {title ? (
          <Label {...titleProps} style={look.title}>
            {title}
          </Label>
        ) : null}
        {message ? (
          <Label {...messageProps} style={look.message}>
            {message}
          </Label>
        ) : null}
        {(buttons ?? [goHomeButton]).map((button) => (
          <View key={button.text} style={layout.row}>
            <Button {...button} styles={look} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Receives the merged styles, so each element has a base style even if the caller gave only some.
 */
function Button({ text, onPress, styles }: ErrorScreenButton & { readonly styles: ErrorScreenStyles }) {
  // In a style list later entries win and false is ignored, so the focused style overrides just
  // the properties it names. The comma in `<Style,>` is needed in a TSX file, where `<Style>`
  // would be read as an element.
  const whilePressed = <Style,>(pressed: boolean, base: Style, over: Style) =>
    [base, pressed && over] as StyleProp<Style>;

  return (
    <PressArea
      onPress={onPress}
      style={(isActive) => whilePressed(isActive, styles.button, styles.focusedButton)}
    >
      {(isActive) => (
        <Text style={whilePressed(isActive, styles.buttonText, styles.focusedText)}>{text}</Text>
      )}
    </PressArea>
  );
}

/**
 * Kept apart from `ErrorScreenStyles`, so callers cannot replace the centring of the button rows.
 */
const layout = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
});

const mediumFont = platformSelect({ ios: 'SFProText-Medium', android: 'Roboto-Medium' });

/**
 * The widths fit together: a picture of 180 with margins of 50 on both sides fills the maximum of
 * 280. Title and message have a height equal to their line height, which is room for one line;
 * longer texts need a style of their own. The empty focused styles leave a focused button
 * unchanged until a caller supplies them.
 */
const defaultStyles: ErrorScreenStyles = {
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
  component: { alignItems: 'center', maxWidth: 280 },
  asset: { width: 180, height: 180, marginHorizontal: 50, marginBottom: 30 },
  title: {
    height: 30,
    marginBottom: 10,
    color: 'white',
    fontFamily: platformSelect({ ios: 'SFProText-Bold', android: 'Roboto-Black' }),
    fontSize: 24,
    lineHeight: 30,
    textAlign: 'center',
  },
  message: {
    height: 20,
    marginBottom: 32,
    color: 'rgba(255, 255, 255, 0.65)',
    fontFamily: mediumFont,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
  },
  button: {
    height: 40,
    marginBottom: 16,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#1e1e1e',
  },
  focusedButton: {},
  buttonText: { color: 'white', fontFamily: mediumFont, fontSize: 13, textTransform: 'uppercase' },
  focusedText: {},
};
