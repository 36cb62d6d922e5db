import { appStore } from '../store/appStore';
import { mapContentTypesToRivers } from './contentTypes';

/** The parts of the current layout that decide which screen an item opens. */
export function getLayoutContext() {
  const { appData, rivers, contentTypes } = appStore.getState();
  return {
    layoutVersion: appData.layoutVersion,
    rivers,
    contentTypes: mapContentTypesToRivers({ rivers, contentTypes }),
  };
}
