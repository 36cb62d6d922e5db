/*
 * Shows a multiplication, collects the typed digits and decides whether the gate opens. Settings
 * and texts come from the first river of the gate's type in the store, and both the styles and the
 * question are built from them. Key presses fill `digits`; once there are as many as the answer
 * has, a delayed check either reports success or starts again with a new question. The focus links
 * between the close button, the delete button and the keys follow the same `digits`, because the
 * delete button exists only while something is typed.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DockedFilmContext } from '../../core/contexts/DockedFilmContext';
import { ActionButton } from '../../core/focus/ActionButton';
import { FocusableGroup } from '../../core/focus/Focusable';
import type { FocusNode } from '../../core/focus/focusNode';
import type { HookScreenProps } from '../../core/screenHooks/types';
import { useLeave } from '../../core/screenHooks/useLeave';
import { useStoreState } from '../../core/store/bindings';
import { useLocalizedStrings } from '../../core/utils/localization';
import { Picture } from '../../host/views/Picture';
import { AnswerBoxes } from './AnswerBoxes';
import { CheckingOverlay } from './CheckingOverlay';
import { createChallenge } from './createChallenge';
import { getCustomPluginData } from './getCustomPluginData';
import { getStyles } from './getStyles';
import { Keyboard } from './Keyboard';
import { PLUGIN_ID } from './parentLockLogger';

/**
 * How long a complete answer stays on screen, under the overlay, before it is judged.
 */
const CHECK_MS = 1000;

/** Asks for the product of two numbers. The right answer closes the gate. */
export function ParentLockScreen({
  callback,
  payload,
}: Partial<Pick<HookScreenProps, 'callback' | 'payload'>>) {
  const river = useStoreState(({ rivers }) => Object.values(rivers).find(({ type }) => type === PLUGIN_ID));
  const texts = useLocalizedStrings({ localizations: river?.localizations });
  const data = getCustomPluginData(river, texts);
  const styles = getStyles(data);
  const leave = useLeave({ callback, payload });
  const { dockedHeight } = useContext(DockedFilmContext);

  // The initializer function keeps the first question across renders. A plain call would draw new
  // random factors on each render and throw the result away.
  const [challenge, setChallenge] = useState(() => createChallenge(data.challenge, texts));
  const [digits, setDigits] = useState<readonly number[]>([]);
  const [isWrong, setWrong] = useState(false);
  const length = String(challenge.number).length;
  // Derived from the digits, not stored: for the answer 42 the check starts at the second digit,
  // right or wrong.
  const isChecking = digits.length === length;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the last digit starts the check
  useEffect(() => {
    // Emptying `digits` makes this false again, and the cleanup then cancels a check that is still
    // waiting.
    if (!isChecking) return;
    const check = setTimeout(() => {
      // The closure holds the digits of the render that completed the answer: [4, 2] becomes "42"
      // and then 42. The key callback accepts no further digit, so they can't be outdated here.
      if (Number(digits.join('')) === challenge.number) {
        // With a callback the gate is a hook and has to hand the payload back. Without one it is
        // an ordinary screen, which is just left. The digits stay, so the overlay remains until
        // the screen goes.
        if (callback) callback({ success: true, payload });
        else leave();
        return;
      }
      // The message stays beside the new question until the next key press. The digits must go
      // together with the old question, since the new answer may have another length.
      setWrong(true);
      setDigits([]);
      setChallenge(createChallenge(data.challenge, texts));
    }, CHECK_MS);
    return () => clearTimeout(check);
  }, [isChecking]);

  const close = useRef<FocusNode>(null);
  const keys = useRef<FocusNode>(null);
  const clear = useRef<FocusNode>(null);
  // While nothing is typed there is no delete button, so the focus links join the close button and
  // the keys directly.
  const canClear = digits.length > 0;

  // The type "Image" without an address falls back to the background colour.
  const { type, image } = data.backgroundStyle;
  const hasImage = type === 'Image' && Boolean(image);
  return (
    <View style={hasImage ? styles.backgroundImage : styles.backgroundColor}>
      {hasImage && image ? <Picture uri={image} resizeMode="cover" style={StyleSheet.absoluteFill} /> : null}
      <SafeAreaView style={layout.fill}>
        <View style={styles.closeButtonContainer}>
          <ActionButton
            ref={close}
            nextFocusDown={canClear ? clear : keys}
            label="Close"
            imageUrl={data.closeButtonStyle.image}
            imageStyle={styles.closeButton}
            onPress={leave}
          />
        </View>
        {/* scrolls because a phone in landscape, or with a docked film, is too low to show all keys */}
        <ScrollView contentContainerStyle={[styles.controlsContainer, { paddingBottom: dockedHeight }]}>
          <Text style={styles.instructions} numberOfLines={2}>
            {data.instructionsStyle.text}
          </Text>
          <Text style={styles.errorMessage} numberOfLines={1}>
            {isWrong ? data.errorMessage.text : ''}
          </Text>
          {/* may take several lines: nobody can solve a sum that is cut off */}
          <Text style={styles.challenge} testID="parent_lock_challenge">
            {challenge.string}
          </Text>
          <AnswerBoxes length={length} digits={digits} styles={styles}>
            {canClear ? (
              <ActionButton
                ref={clear}
                nextFocusUp={close}
                nextFocusDown={keys}
                label="Delete"
                imageUrl={data.deleteIconURL}
                imageStyle={styles.deleteIcon}
                buttonStyles={styles.deleteButtonContainer}
                onPress={() => setDigits([])}
              />
            ) : null}
          </AnswerBoxes>
          <FocusableGroup ref={keys} preferredFocus nextFocusUp={canClear ? clear : close}>
            <Keyboard
              keypad={data.keypad}
              callback={(digit) => {
                setWrong(false);
                // The updater sees the latest digits even if two presses come before a render, so
                // a third digit for a two-digit answer is dropped.
                setDigits((typed) => (typed.length < length ? [...typed, digit] : typed));
              }}
            />
          </FocusableGroup>
        </ScrollView>
      </SafeAreaView>
      {isChecking ? <CheckingOverlay /> : null}
    </View>
  );
}

const layout = StyleSheet.create({ fill: { flex: 1 } });
