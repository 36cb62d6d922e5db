/** The server of the published configuration, the feeds and the services. In a browser, the page's server. */
export const servicesOrigin = globalThis.location?.origin ?? 'http://localhost:8080';

/** Returns {jwt}: a token with information about the device, such as its country. */
export const deviceInformationUrl = `${servicesOrigin}/services/device-information`;

/** The address of the broadcaster's feeds, including its playlists. */
export const feedProxyUrl = `${servicesOrigin}/jw`;

/** The app sends a POST request to this address after each crash. */
export const crashReportsUrl = `${servicesOrigin}/services/crash-reports`;

/** The app reports playback to this address. */
export const playbackPingsUrl = `${servicesOrigin}/services/pings`;

/** A page that explains to editors which screen opens for an entry's type. */
export const typeMappingDocsUrl = `${servicesOrigin}/docs/type-mapping`;

/**
 * The names under which the app is published. The addresses of its documents contain them. In a browser the
 * app also sends these names to its services; on phones and televisions it sends the names of the host app.
 */
export const publishedApp = {
  name: 'Pebblo',
  accountId: 'demo-account',
  broadcasterId: 'demo-broadcaster',
  bundleIdentifier: 'com.example.pebblo',
  familyId: 'demo-family',
  store: 'app_store',
  televisionStore: 'television',
  version: '1.0.0',
  build: '1',
  /** Links with this scheme open in the app. */
  urlScheme: 'pebblo',
  /** The token of the analytics account for which playback is counted. */
  playbackToken: 'demo-token',
};

const { accountId, bundleIdentifier, familyId, store, televisionStore, version } = publishedApp;
const builds = `${servicesOrigin}/vetto/accounts/${accountId}/apps/${bundleIdentifier}`;
const family = `${servicesOrigin}/vetto/accounts/${accountId}/app_families/${familyId}`;

export const publishedAddresses = {
  /** The addresses of documents that belong to a single build of the app. */
  build: (path: string) => `${builds}/${store}/${version}/${path}`,
  televisionBuild: (path: string) => `${builds}/${televisionStore}/${version}/${path}`,
  /** The addresses of documents that are shared by all builds of the app's family. */
  family: (path: string) => `${family}/${path}`,
};

export const feedAddress = (path: string): string => `${servicesOrigin}/feeds/${path}`;
export const pictureAddress = (path: string): string => `${servicesOrigin}/pictures/${path}`;
export const pageAddress = (path: string): string => `${servicesOrigin}/pages/${path}`;
export const clipAddress = (file: string): string => `${servicesOrigin}/clips/${file}`;

/** The default pictures of plugins, used if the layout does not configure others. */
export const defaultAssetAddress = (path: string): string =>
  `${servicesOrigin}/vetto/default_ui_components/default_assets/${path}`;

/** The accounts that may use plugins which are not available to every account. */
export const pluginAccounts = [accountId, 'demo-partner'];

/** The default pictures of plugins' buttons, used if the layout does not configure others. */
export const pluginAssetAddress = (file: string): string => `${servicesOrigin}/vetto/plugins_assets/${file}`;
