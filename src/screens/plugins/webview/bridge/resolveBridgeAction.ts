import { appStore } from '../../../../core/store/appStore';
import { getOwn } from '../../../../core/utils/objects';
import { getPlatform } from '../../../../core/utils/platform';

type BridgeAction = (payload: unknown) => unknown;

/** The actions that a page may call. The page receives the returned value. */
const ACTIONS: Readonly<Record<string, BridgeAction>> = {
  GET_APP_INFORMATION: () => {
    const { version_name, languageCode } = appStore.get('appData');
    return { platform: getPlatform(), version: version_name, language: languageCode };
  },
};

export const resolveBridgeAction = (type: string | undefined): BridgeAction | undefined =>
  getOwn(ACTIONS, type);
