import { useContext } from 'react';
import { ConfigurationContext, WebViewContext } from '../contexts';
import { BarButton } from './BarButton';
import { MoreButtonIcon, ReloadIcon, ShareButtonIcon } from './icons';

export interface NavBarActionsProps {
  readonly onMenuPress: () => void;
  readonly onSharePress: () => void;
}

/** One button: the only action, or the menu of both. */
export function NavBarActions({ onMenuPress, onSharePress }: NavBarActionsProps) {
  const { general, styles } = useContext(ConfigurationContext);
  const { reload } = useContext(WebViewContext);

  if (general.show_share_button && general.show_reload_button) {
    return (
      <BarButton
        testID="menu-button"
        Icon={MoreButtonIcon}
        colour={styles.more_button_color}
        asset={styles.more_button_asset}
        onPress={onMenuPress}
      />
    );
  }
  if (general.show_share_button) {
    return (
      <BarButton
        testID="share-button"
        Icon={ShareButtonIcon}
        colour={styles.share_button_color}
        asset={styles.share_button_asset}
        onPress={onSharePress}
      />
    );
  }
  return general.show_reload_button ? (
    <BarButton
      testID="reload-button"
      Icon={ReloadIcon}
      colour={styles.refresh_button_color}
      asset={styles.refresh_button_asset}
      onPress={reload}
    />
  ) : null;
}
