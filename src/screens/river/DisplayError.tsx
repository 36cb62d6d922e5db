/*
 * Draws a full-screen error page over the app's background image. The background comes from the
 * remote configurations in the store, while both text colours come from the `styles` prop through
 * `getTextColour`. Those two colours are handed as a pair to the buttons, which switch between
 * them on focus. One button uses the navigator, and the other sends an event over the bridge.
 */
import { StyleSheet, Text, View } from 'react-native';
import { styleKeys } from '../../cells/engine/styleKeys';
import { LUMENO_EVENTS, sendLumenoEvent } from '../../core/bridge/lumenoManager';
import { FocusableGroup } from '../../core/focus/Focusable';
import { PressArea } from '../../core/focus/PressArea';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useStoreState } from '../../core/store/bindings';
import { getAppAsset, getAppStyle } from '../../core/theme/appStyles';
import { fixColorHexCode } from '../../core/theme/configurationValues';
import type { StylesDocument } from '../../core/types/configuration';
import { UNKNOWN_ERROR } from '../../feeds/requestErrors';
import { Picture } from '../../host/views/Picture';

interface DisplayErrorProps {
  /**
   * A missing code, an empty string and the number 0 are all shown as UNKNOWN_ERROR, because the
   * message picks the code with `||`.
   */
  readonly error?: { readonly code?: string | number };
  readonly styles?: StylesDocument;
}

/** Fills the screen with an error message, the error's code, and buttons to go back or to close the app. */
export function DisplayError({ error, styles = {} }: DisplayErrorProps) {
  const { goBack } = useNavigation();
  const background = useStoreState(({ remoteConfigurations }) =>
    getAppAsset('APP_BACKGROUND_IMAGE', remoteConfigurations),
  );
  // Either colour can be undefined if neither source has one. The text then gets no colour from
  // this screen.
  const color = getTextColour(styles, 'MAIN_TEXT', styleKeys.loading_error_label);
  const focusedColor = getTextColour(styles, 'FOCUSED_TEXT_COLOR', styleKeys.focused_text_color);
  const closeApp = () => sendLumenoEvent(LUMENO_EVENTS.MOVE_APP_TO_BACKGROUND, {});

  return (
    <View style={layout.screen}>
      <Picture uri={background} style={StyleSheet.absoluteFill} />
      <Text style={[layout.title, { color }]}>An error has occured</Text>
      <Text style={[layout.message, { color }]}>
        Reach out to the support representative, and provide them with this error code:{' '}
        {error?.code || UNKNOWN_ERROR}
      </Text>
      <FocusableGroup id="error-screen" horizontal>
        <View style={layout.buttons}>
          <ErrorButton
            id="error-go-back"
            label="Go Back"
            colors={[color, focusedColor]}
            onPress={() => goBack()}
          />
          <ErrorButton
            id="error-close-app"
            label="Close App"
            colors={[color, focusedColor]}
            onPress={closeApp}
          />
        </View>
      </FocusableGroup>
    </View>
  );
}

interface ErrorButtonProps {
  readonly id: string;
  readonly label: string;
  /**
   * The order matters: the first colour is for the unfocused label and the second for the focused
   * one. Both have the same type, so the compiler cannot notice a swap.
   */
  readonly colors: readonly [normal: string | undefined, focused: string | undefined];
  readonly onPress: () => void;
}

const ErrorButton = ({ id, label, colors: [normal, focused], onPress }: ErrorButtonProps) => (
  <PressArea id={id} onPress={onPress}>
    {(isFocused) => <Text style={[layout.title, { color: isFocused ? focused : normal }]}>{label}</Text>}
  </PressArea>
);

/** Returns the colour from the app's own styles, or the platform's colour if the app has none. */
function getTextColour(styles: StylesDocument, name: string, platformKey: string): string | undefined {
  // The choice is between whole style records, not between colours. A record found under `name`
  // wins even if it has no `color`, and the platform's record is read only when the first lookup
  // gives null or undefined. The final empty object lets the destructuring work when both are
  // absent.
  const { color } = getAppStyle(name, styles) ?? styles[styleKeys.style_namespace]?.[platformKey] ?? {};
  return fixColorHexCode(color);
}

const layout = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 24, fontWeight: '600' },
  message: { fontSize: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
});
