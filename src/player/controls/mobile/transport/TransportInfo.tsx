/*
 * Arranges the top bar and fades it in and out as a whole. The layout state decides what stands at
 * the start: the title in full screen, a minimise button in an inline modal, or nothing. Extra
 * components and `TransportButtons` follow at the end. In full screen the bar uses
 * `fadeInFromTop`, elsewhere `delayedFadeIn`.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedInOut } from '../../../../core/layout/AnimatedInOut';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import type { PipesEntry } from '../../../../core/types/feed';
import { useDimensions } from '../../../../core/utils/dimensions';
import type { LanguageData } from '../../readLanguageData';
import { delayedFadeIn, fadeInFromTop } from '../animations';
import { Button } from '../buttons/Button';
import type { ControlProps, LayoutState } from '../types';
import { ContentInfo } from './ContentInfo';
import { TransportButtons } from './TransportButtons';

interface TransportInfoProps extends ControlProps {
  readonly content: PipesEntry;
  readonly languageData: LanguageData | undefined;
  readonly layoutState: LayoutState;
  /**
   * Rendered without props, so these components must get their data by themselves.
   */
  readonly extraButtons?: readonly ComponentType[];
  readonly actionButtons: readonly string[];
}

/** The top bar: the title in full screen, a minimise button in the inline modal, and the other buttons. */
export function TransportInfo(props: TransportInfoProps) {
  const { content, value, visible, keepAlive, layoutState, extraButtons = [] } = props;
  const { inline, docked, isModal } = layoutState;
  // There is no flag for full screen: it is the state that is neither inline nor docked.
  // `DefaultLayout` derives it in the same way, and the two must agree.
  const isFullscreen = !inline && !docked;
  const { minimiseVideoModal } = useNavigation();
  const margins = useMargins(isFullscreen);

  return (
    <AnimatedInOut visible={visible} animationConfig={isFullscreen ? fadeInFromTop : delayedFadeIn}>
      <View style={[styles.row, margins]}>
        {inline && isModal ? (
          <Button icon="down" size="medium" value={value} onPress={minimiseVideoModal} />
        ) : null}
        {isFullscreen ? (
          <View style={styles.info}>
            <ContentInfo content={content} value={value} subtitleStyle={styles.info} />
          </View>
        ) : null}
        <View style={styles.buttons}>
          {extraButtons.map((ExtraButton, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list of buttons never changes its order
            <ExtraButton key={index} />
          ))}
          <TransportButtons
            content={content}
            value={value}
            keepAlive={keepAlive}
            languageData={props.languageData}
            actionButtons={props.actionButtons}
            isFullscreen={isFullscreen}
            isModal={isModal}
          />
        </View>
      </View>
    </AnimatedInOut>
  );
}

/**
 * A tablet has margins of 24 and 20 in full screen and 12 on both axes otherwise. A phone ignores
 * the full-screen state: at 390 by 844 the top margin is 10, and at 844 by 390 it is 20. Equal
 * sides count as landscape.
 */
function useMargins(isFullscreen: boolean) {
  const { width, height, deviceInfo } = useDimensions('window', { deviceInfo: true });
  if (deviceInfo.isTablet)
    return { marginHorizontal: isFullscreen ? 24 : 12, marginTop: isFullscreen ? 20 : 12 };
  return { marginHorizontal: 10, marginTop: width < height ? 10 : 20 };
}

/**
 * `info` styles both the box around the title and the subtitle inside it, so the subtitle ends
 * another 24 before the box does. Its `flexShrink` makes a long title give way to the buttons,
 * while `flexGrow` on `buttons` gives them the remaining width, even when nothing stands before
 * them.
 */
const styles = StyleSheet.create({
  row: { height: 40, flexDirection: 'row', justifyContent: 'space-between' },
  info: { flexShrink: 1, marginRight: 24 },
  buttons: { flexDirection: 'row', flexGrow: 1 },
});
