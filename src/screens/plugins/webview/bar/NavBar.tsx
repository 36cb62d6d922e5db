/*
 * Draws the page's controls in one of two arrangements, chosen when the bar mounts. If `wasPushed`
 * is true, close and back stand before the title and forward after it; otherwise back and forward
 * both stand before it and there is no close button. The state of the page and its commands come
 * from `WebViewContext`, the looks from `ConfigurationContext`, and the props that the bar does
 * not use itself go on to `NavBarActions`.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusableGroup } from '../../../../core/focus/Focusable';
import { useNavigationSource } from '../../../../core/navigation/useNavigation';
import { useIsRTL } from '../../../../core/utils/localization';
import { platformSelect } from '../../../../core/utils/platform';
import { BackButtonIcon, CloseButtonIcon, ForwardButtonIcon } from '../../icons';
import { ConfigurationContext, WebViewContext } from '../contexts';
import { BarButton } from './BarButton';
import { NavBarActions, type NavBarActionsProps } from './NavBarActions';
import { PageInfo } from './PageInfo';
import { shadow } from './shadow';

interface Props extends NavBarActionsProps {
  readonly onClosePress: () => void;
  /** The bar must have a close button, because the page cannot close itself. */
  readonly mustClose: boolean;
}

/** The bar above the page. Without `mustClose`, it has a close button only if the user can go back. */
export function NavBar({ onClosePress, mustClose, ...actions }: Props) {
  const { styles } = useContext(ConfigurationContext);
  const { title, uri, isLoading, canGoBack, canGoForward, goBack, goForward } = useContext(WebViewContext);
  const { get } = useNavigationSource();
  // Evaluated once, so the buttons keep their places when the navigation state changes later.
  // `mustClose` forces the close button whatever the history says, and a previous action of 'PUSH'
  // is enough even if `canGoBack` returns false.
  const [wasPushed] = useState(() => mustClose || get().canGoBack() || get().previousAction === 'PUSH');
  const isRTL = useIsRTL();
  // Keeps the direction of the first render, so a later change does not turn the arrows of a
  // mounted bar.
  const [isMirrored] = useState(isRTL);

  // Null, the state before the first report, gets the inactive colour too. The colour is the only
  // difference: an inactive button can still be pressed.
  const colourWhen = (canMove: boolean | null) =>
    canMove ? styles.back_n_forwards_active_color : styles.back_n_forwards_inactive_color;
  const forward = (
    <BarButton
      testID={wasPushed ? 'forward-button' : 'forward-button-b2b'}
      Icon={ForwardButtonIcon}
      colour={colourWhen(canGoForward)}
      asset={styles.forward_button_asset}
      isMirrored={isMirrored}
      onPress={goForward}
    />
  );
  // One slot holds the forward button and the other holds null, which React renders as nothing.
  const [before, after] = wasPushed ? [null, forward] : [forward, null];
  return (
    <FocusableGroup horizontal>
      <View
        style={[
          layout.bar,
          {
            backgroundColor: styles.navbar_background_color,
            borderBottomWidth: styles.navbar_border_bottom_width,
            borderBottomColor: styles.navbar_border_bottom_color,
          },
          shadow('navbar', styles),
        ]}
      >
        {wasPushed ? (
          <BarButton
            testID="close-button"
            Icon={CloseButtonIcon}
            colour={styles.close_button_color}
            asset={styles.close_button_asset}
            onPress={onClosePress}
          />
        ) : null}
        <BarButton
          testID="back-button"
          Icon={BackButtonIcon}
          colour={colourWhen(canGoBack)}
          asset={styles.back_button_asset}
          isMirrored={isMirrored}
          onPress={goBack}
        />
        {before}
        <PageInfo title={title} address={uri} isLoading={isLoading} />
        {after}
        <View style={wasPushed ? undefined : layout.balanced}>
          <NavBarActions {...actions} />
        </View>
      </View>
    </FocusableGroup>
  );
}

const layout = StyleSheet.create({
  bar: { height: platformSelect({ ios: 44, default: 56 }), flexDirection: 'row', alignItems: 'center' },
  /** Keeps the title in the middle, because the other side has two buttons. */
  balanced: { marginStart: 42 },
});
