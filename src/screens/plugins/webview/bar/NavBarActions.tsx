/*
 * Builds the props of three possible buttons from the configuration and draws at most one of them.
 * Share and the menu report presses to the parent, while reload acts directly on the page through
 * the context.
 */
import { useContext } from 'react';
import { MoreButtonIcon, ReloadIcon, ShareButtonIcon } from '../../icons';
import { ConfigurationContext, WebViewContext } from '../contexts';
import { BarButton, type BarButtonProps } from './BarButton';

export interface NavBarActionsProps {
  readonly onMenuPress: () => void;
  readonly onSharePress: () => void;
}

/** Shows one button: for the only configured action, or for a menu with both actions. */
export function NavBarActions({ onMenuPress, onSharePress }: NavBarActionsProps) {
  const { general, styles } = useContext(ConfigurationContext);
  const { reload } = useContext(WebViewContext);

  const share: BarButtonProps = {
    testID: 'share-button',
    Icon: ShareButtonIcon,
    colour: styles.share_button_color,
    asset: styles.share_button_asset,
    onPress: onSharePress,
  };
  const reloadPage: BarButtonProps = {
    testID: 'reload-button',
    Icon: ReloadIcon,
    colour: styles.refresh_button_color,
    asset: styles.refresh_button_asset,
    onPress: reload,
  };
  const more: BarButtonProps = {
    testID: 'menu-button',
    Icon: MoreButtonIcon,
    colour: styles.more_button_color,
    asset: styles.more_button_asset,
    onPress: onMenuPress,
  };
  // `&&` leaves false for a toggle that is false, and the filter drops it. With only share on, the
  // list is `[share]`.
  const offered = [general.show_share_button && share, general.show_reload_button && reloadPage].filter(
    (action) => action !== false,
  );
  // Two offered actions give the menu button, one gives that action itself, and none gives
  // undefined, so nothing is drawn.
  const button = offered.length > 1 ? more : offered[0];
  return button ? <BarButton {...button} /> : null;
}
