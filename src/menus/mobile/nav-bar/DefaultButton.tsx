/*
 * Draws a nav item as a picture and, on a press, reports the click, closes the menu and opens the
 * river that the item targets. The rivers are read from the store during the press and not during
 * the render, so a change to them does not render the button again.
 */
import { Touchable } from '../../../core/layout/Touchable';
import { findRiver } from '../../../core/navigation/routes';
import { useNavigationSource } from '../../../core/navigation/useNavigation';
import { opensAsModal } from '../../../core/screenHooks/hasHooks';
import { appStore } from '../../../core/store/appStore';
import { Picture } from '../../../host/views/Picture';
import type { NavItemPluginProps } from '../../types';
import { navBarLayout } from './navBarStyles';

/** A button that opens the item's screen, as a modal if the item or the screen is configured so. */
export function DefaultButton({ navItem, closeMenu, sendOnNavItemClickEvent }: NavItemPluginProps) {
  // Only the getter is taken here; press calls it, so the navigator is the one current at that
  // moment.
  const { get: getNavigator } = useNavigationSource();

  const press = () => {
    sendOnNavItemClickEvent({ item: navItem });
    closeMenu();

    const river = findRiver({
      screen_id: navItem.data?.target ?? undefined,
      rivers: appStore.get('rivers'),
    });
    // Without a matching river nothing opens, but the event has been sent and the menu closed by
    // then.
    if (!river) return;
    const isModal = opensAsModal(river, navItem.general?.presentation_type, river.general?.transition_type);
    if (isModal) getNavigator().openModal({ item: river });
    else getNavigator().push(river);
  };

  return (
    <Touchable testID={navItem.id} onPress={press}>
      <Picture
        uri={navItem.assets?.icon as string | undefined}
        style={navBarLayout.icon}
        resizeMode="contain"
      />
    </Touchable>
  );
}
