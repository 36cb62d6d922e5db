import { isPlainObject, pick } from 'es-toolkit';
import { servicesOrigin } from '../../../config/settings';
import { SESSION_NAMESPACE, sessionStorage } from '../../../core/bridge/storage';
import { findHome } from '../../../core/documents/findHome';
import { readDocument } from '../../../core/documents/readDocument';
import {
  deepLinkingLogger,
  getKeyFromStorage,
  handlePresentNavigation,
} from '../../../core/navigation/deepLinks';
import type { Navigator } from '../../../core/navigation/types';
import { merge } from '../../../core/store/appData';
import { setAppNotReady, setAppReady } from '../../../core/store/appState';
import { appStore } from '../../../core/store/appStore';
import { loadAppContextData } from '../../../core/store/context';
import { http } from '../../../core/utils/http';
import type { URLSchemeCommand } from '../types';

interface LayoutSwitch extends URLSchemeCommand {
  readonly layoutId: string;
  readonly getNavigator: () => Navigator;
}

/** The requests have a timeout, because the app shows nothing until the layout has arrived. */
const ANSWER = { responseType: 'json', timeout: 10_000 } as const;

const ACCOUNT_KEYS = ['accountsAccountId', 'accountsAccountID'];
const SESSION_KEYS = [...ACCOUNT_KEYS, 'bundleIdentifier', 'version_name', 'app_family_id', 'store'];

/** Replaces the app's layout with another published layout, and opens the new home screen. */
export async function switchLayout({ layoutId, query, url, getNavigator, ...link }: LayoutSwitch) {
  let sessionData = {};
  try {
    // only these keys are read: the namespace also contains tokens, which must not be logged below
    sessionData = pick(await sessionStorage.getAllItems(SESSION_NAMESPACE), SESSION_KEYS);
    const addresses = getLayoutAddresses(layoutId, sessionData);

    appStore.dispatch(setAppNotReady());
    const layout = readLayout((await http.get(addresses.layout, ANSWER)).data);
    const cellStyles = readDocument('cellStyles', (await http.get(addresses.cellStyles, ANSWER)).data);
    const home = findHome(layout, appStore.get('plugins'));
    if (!link.isLatest()) return;

    loadAppContextData(appStore.dispatch, {
      cellStyles,
      contentTypes: layout.content_types,
      rivers: layout,
    });
    appStore.dispatch(merge({ isLayoutChosen: true }));
    // the current screen must be replaced immediately, because the new layout does not contain it
    getNavigator().uncover('link');
    getNavigator().replace(home);
    await sessionStorage.setItem('rivers_configuration_id', layoutId);
    link.onFinish();
  } catch (error) {
    const data = { query, error: (error as Error).message, sessionData };
    deepLinkingLogger.error({ message: `Cannot handle present url ${url}`, data });
    link.onFinish((done) => {
      handlePresentNavigation({ getNavigator });
      done();
    });
  } finally {
    appStore.dispatch(setAppReady());
  }
}

export function getLayoutAddresses(layoutId: string, session: Readonly<Record<string, unknown>>) {
  // percent-encoding does not change dots, so these ids would lead out of the layouts' directory
  if (/^\.{1,2}$/.test(layoutId)) throw new Error(`${layoutId} is not the id of a layout`);

  const [account, bundle, version, family, store] = [
    session.accountsAccountId ? 'accountsAccountId' : 'accountsAccountID',
    'bundleIdentifier',
    'version_name',
    'app_family_id',
    'store',
  ].map((key) => getKeyFromStorage(key, session));
  const ofAccount = `${servicesOrigin}/vetto/accounts/${account}`;
  const layout = encodeURIComponent(layoutId);
  return {
    layout: `${ofAccount}/apps/${bundle}/${store}/${version}/layouts/${layout}.json`,
    cellStyles: `${ofAccount}/app_families/${family}/layouts/${layout}/cell_styles.json`,
  };
}

/** Reads a layout. The response can also be an object that contains only the screens, by their ids. */
const readLayout = (answer: unknown) =>
  readDocument(
    'layout',
    isPlainObject(answer) && !('screens' in answer) ? { screens: Object.values(answer) } : answer,
  );
