import { appStore } from '../store/appStore';
import { mapContentTypesToRivers } from './contentTypes';

/** What of the store's present layout decides where an item leads. */
export function getLayoutContext() {
  const { appData, rivers, contentTypes } = appStore.getState();
  return {
    layoutVersion: appData.layoutVersion,
    rivers,
    contentTypes: mapContentTypesToRivers({ rivers, contentTypes }),
  };
}
