import { findRiver } from '../../../core/navigation/routes';
import { useNavigationSource } from '../../../core/navigation/useNavigation';
import { appStore } from '../../../core/store/appStore';
import type { NavItemRecord } from '../../../core/types/configuration';

/** Returns a function that replaces the current screen with an item's screen, if the item has a screen. */
export function useOpenItem(): (item: NavItemRecord) => void {
  const { get: getNavigator } = useNavigationSource();
  return ({ data }) => {
    const river = findRiver({ screen_id: data?.target ?? undefined, rivers: appStore.get('rivers') });
    if (river) getNavigator().replace(river);
  };
}
