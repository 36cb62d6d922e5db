import { findRiver } from '../../../core/navigation/routes';
import { useNavigationSource } from '../../../core/navigation/useNavigation';
import { appStore } from '../../../core/store/appStore';
import type { NavItemRecord } from '../../../core/types/configuration';

/** Puts the item's screen in place of the current one. An item without a screen does nothing. */
export function useOpenItem(): (item: NavItemRecord) => void {
  const { get: getNavigator } = useNavigationSource();
  return ({ data }) => {
    const river = findRiver({ screen_id: data?.target ?? undefined, rivers: appStore.get('rivers') });
    if (river) getNavigator().replace(river);
  };
}
