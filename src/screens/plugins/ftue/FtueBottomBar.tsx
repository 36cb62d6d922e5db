/*
 * Lays out up to three buttons in a row and works out from the current step which of them are
 * disabled and what the last one says and does. The bar keeps no state of its own: a press calls a
 * handler from the props, and new props redraw it.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DockedFilmContext } from '../../../core/contexts/DockedFilmContext';
import { FtueBarButton } from './FtueBarButton';
import type { FtueDataSourceItem } from './prepareDataSource';
import type { FtueStyles, FtueTexts } from './settings';

export interface FtueControlsProps {
  /**
   * Only `flowBlocker` is read here. It disables the button to go on, also when that button closes
   * the last step, but not the other two.
   */
  readonly data: FtueDataSourceItem;
  readonly screenStyles: FtueStyles;
  readonly screenLocalizations: FtueTexts;
  readonly onBack: () => void;
  readonly onNext: () => void;
  readonly onClose: () => void;
  readonly onSignUp: () => void;
  /**
   * Both flags are true in a sequence of one step, which keeps sign in enabled there. With three
   * steps, sign in is disabled on the first and enabled on the second and third.
   */
  readonly isFirstScreen: boolean;
  readonly isLastScreen: boolean;
}

/** The bar with the buttons to go back, to sign in, and to open the next step. Leaves room for a docked film. */
export function FtueBottomBar(props: FtueControlsProps) {
  const { data, screenStyles: styles, screenLocalizations: texts, isFirstScreen, isLastScreen } = props;
  const { bottom } = useSafeAreaInsets();
  const { dockedHeight } = useContext(DockedFilmContext);
  const backgroundColor = styles.bottom_bar_background_color;

  // The larger inset counts, not the sum: a safe area of 34 and a docked film of 60 give a padding
  // of 60.
  return (
    <View style={{ backgroundColor, paddingBottom: Math.max(bottom, dockedHeight) }}>
      <View style={[layout.bar, { height: styles.bottom_bar_height }]}>
        {styles.is_bar_back_button_hidden ? null : (
          <FtueBarButton
            name="navigation_bar_button"
            title={texts.back_button_text}
            screenStyles={styles}
            disabled={isFirstScreen}
            onPress={props.onBack}
          />
        )}
        {styles.is_bar_login_button_hidden ? null : (
          <FtueBarButton
            name="sign_in_bar_button"
            title={texts.sign_in_button_text}
            shares={2}
            screenStyles={styles}
            disabled={isFirstScreen && !isLastScreen}
            onPress={props.onSignUp}
          />
        )}
        {styles.is_bar_next_button_hidden ? null : (
          <FtueBarButton
            name="navigation_bar_button"
            title={isLastScreen ? texts.close_button_text : texts.next_button_text}
            screenStyles={styles}
            disabled={data.flowBlocker}
            onPress={isLastScreen ? props.onClose : props.onNext}
          />
        )}
      </View>
    </View>
  );
}

/**
 * With all three buttons visible the shares are 1, 2 and 1, so sign in gets half of the width left
 * after gaps and padding.
 */
const layout = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 8 },
});
