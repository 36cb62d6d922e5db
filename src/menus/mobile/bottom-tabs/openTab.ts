/*
 * Decides what a press on a bottom tab does. The cases are tried in order and the first that fits
 * ends the press: a web link goes to the host, a modal goes to openModal, and the rest is
 * navigation that depends on the root screen of the current route.
 */
import { getPathAttributes } from '../../../core/navigation/routes';
import type { Navigator } from '../../../core/navigation/types';
import { opensAsModal } from '../../../core/screenHooks/hasHooks';
import type { NavItemRecord, RiverRecord } from '../../../core/types/configuration';
import { pluginsLogger } from '../../../core/utils/logger';
import { host } from '../../../host/host';
import { getRootScreenId } from './tabs';

interface TabPress {
  readonly item: NavItemRecord;
  readonly river: RiverRecord | null;
  readonly navigator: Navigator;
}

const logger = pluginsLogger.addSubsystem('bottomTabs');

/** Opens the tab's web link, modal or screen. A tab that is already open goes back to its first screen. */
export function openTab({ item, river, navigator }: TabPress): void {
  if (item.type === 'url-nav-item' && item.data?.source) {
    // The press does not wait for the link; a failure to open it is only logged.
    host.linking.openURL(item.data.source).catch((error) => logger.error(error));
    return;
  }
  if (opensAsModal(river, item.general?.presentation_type)) {
    if (river) navigator.openModal({ item: river });
    else logger.warning({ message: "Couldn't find the tab's screen", data: { item } });
    return;
  }

  const { currentRoute } = navigator;
  if (navigator.canGoBack() && getRootScreenId(currentRoute) === item.data?.target) {
    // '/river/home/river/show/river/cast' holds three screens, so this is true;
    // '/river/home/river/show' holds two and gives false.
    const isDeep = getPathAttributes({ pathname: currentRoute }).length > 2;
    navigator.goBack(false, false, isDeep);
  } else {
    navigator.replace(river ?? item);
  }
}
