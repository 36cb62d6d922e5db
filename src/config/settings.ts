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

const account = 'demo-account';
const builds = `${servicesOrigin}/vetto/accounts/${account}/apps/com.example.demo`;
const family = `${servicesOrigin}/vetto/accounts/${account}/app_families/1`;

export const publishedAddresses = {
  /** Documents of one build of the app. */
  build: (path: string) => `${builds}/app_store/1.0.0/${path}`,
  televisionBuild: (path: string) => `${builds}/television/1.0.0/${path}`,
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
export const pluginAccounts = [account, 'demo-partner'];

/** Pictures of plugins' own buttons, until the layout names others. */
export const pluginAssetAddress = (file: string): string => `${servicesOrigin}/vetto/plugins_assets/${file}`;
