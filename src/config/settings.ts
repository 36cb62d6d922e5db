/** Where the published configuration, its feeds and its services live. A page is served from the same place. */
export const servicesOrigin = globalThis.location?.origin ?? 'http://localhost:8080';

/** Answers {jwt}: what the services know of the device. */
export const deviceInformationUrl = `${servicesOrigin}/services/device-information`;

/** The broadcaster's feeds, playlists among them. */
export const feedProxyUrl = `${servicesOrigin}/jw`;

/** Takes a POST for each crash. */
export const crashReportsUrl = `${servicesOrigin}/services/crash-reports`;

/** Takes the pings that tell of playback. */
export const playbackPingsUrl = `${servicesOrigin}/services/pings`;

/** Tells editors how an entry's type finds its screen. */
export const typeMappingDocsUrl = `${servicesOrigin}/docs/type-mapping`;

/**
 * The names that the app is published under: its documents' addresses hold them. In a browser the app tells its services
 * these names, too; on phones and televisions it tells those of the app around it.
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
  /** Links that begin with it open in the app. */
  urlScheme: 'pebblo',
  /** Playback is counted for the account that has this token. */
  playbackToken: 'demo-token',
};

const { accountId, bundleIdentifier, familyId, store, televisionStore, version } = publishedApp;
const builds = `${servicesOrigin}/vetto/accounts/${accountId}/apps/${bundleIdentifier}`;
const family = `${servicesOrigin}/vetto/accounts/${accountId}/app_families/${familyId}`;

export const publishedAddresses = {
  /** Documents of one build of the app. */
  build: (path: string) => `${builds}/${store}/${version}/${path}`,
  televisionBuild: (path: string) => `${builds}/${televisionStore}/${version}/${path}`,
  /** Documents that all builds of the app's family share. */
  family: (path: string) => `${family}/${path}`,
};

export const feedAddress = (path: string): string => `${servicesOrigin}/feeds/${path}`;
export const pictureAddress = (path: string): string => `${servicesOrigin}/pictures/${path}`;
export const pageAddress = (path: string): string => `${servicesOrigin}/pages/${path}`;
export const clipAddress = (file: string): string => `${servicesOrigin}/clips/${file}`;

/** Pictures that plugins show until the layout names others. */
export const defaultAssetAddress = (path: string): string =>
  `${servicesOrigin}/vetto/default_ui_components/default_assets/${path}`;

/** The platform accounts that may use plugins not offered to all. */
export const pluginAccounts = [accountId, 'demo-partner'];

/** Pictures of plugins' own buttons, until the layout names others. */
export const pluginAssetAddress = (file: string): string => `${servicesOrigin}/vetto/plugins_assets/${file}`;
