import type { Model } from './models';

/** The device's storage, which survives a restart of the app: items by namespace and key. */
export type Stored = Record<string, Record<string, string>>;

interface Options {
  readonly model: Model;
  readonly stored: Stored;
  readonly initialLink: string | undefined;
  readonly onError: (error: string) => void;
  /** Modules that other files in this directory simulate. */
  readonly others: Readonly<Record<string, object>>;
}

/** Some real devices do not have these modules, so the app must work without them. */
const MISSING = /^(AppLoaderBridge|OfflineAssetsBridge|NativePerformanceCxx)$/;

/** Returns a function that finds a native module of the device by its name. */
export function createModules({ model, stored, initialLink, onError, others }: Options) {
  const { system, isApple, isTelevision, isTablet, locale, isRTL, width, height, scale, insets } = model;
  const screen = { width, height, scale, fontScale: 1 };
  const pixels = { ...screen, width: width * scale, height: height * scale, densityDpi: 160 * scale };
  const [language, country] = locale.split('_');
  // claims that other apps can open every address, but opens none
  const linking = {
    getInitialURL: async () => initialLink ?? null,
    canOpenURL: async () => true,
    openURL: async () => undefined,
  };

  const modules: Readonly<Record<string, object>> = {
    PlatformConstants: withConstants({
      interfaceIdiom: (isTelevision && 'tv') || (isTablet && 'pad') || 'phone',
      uiMode: isTelevision ? 'tv' : 'normal',
      osVersion: '18',
      Version: 35,
      reactNativeVersion: { major: 0, minor: 86, patch: 0 },
    }),
    DeviceInfo: withConstants({
      Dimensions: { window: screen, screen, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    }),
    RNCSafeAreaContext: withConstants({
      initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } },
    }),
    SourceCode: withConstants({ scriptURL: 'file:///app.js' }),
    I18nManager: withConstants({
      isRTL,
      doLeftAndRightSwapInRTL: true,
      ...(!isApple && { localeIdentifier: locale }),
    }),
    LumenoCommunicationModule: withConstants({
      platform: system,
      os_type: system,
      uuid: 'test-device',
      locale,
      languageCode: language,
      languageLocale: language,
      countryLocale: country,
      versionName: '1.0.0',
    }),
    LocalStorage: { ...createStorage(stored), ...createKeychain(stored) },
    SessionStorage: createStorage({}),
    AppState: {
      ...withConstants({ initialAppState: 'active' }),
      getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
    },
    RNGCCastContext: { getCastState: async () => 'notConnected' },
    RNGCSessionManager: { getCurrentCastSession: async () => null },
    ImageLoader: createImageLoader(isApple),
    LinkingManager: linking, // its name on iOS
    IntentAndroid: linking,
    ExceptionsManager: { reportException: ({ message }: { message: string }) => onError(message) },
    ...others,
  };
  // the modules whose names begin with RNGC are for casting, which televisions cannot do
  const isMissing = (name: string) => MISSING.test(name) || (isTelevision && name.startsWith('RNGC'));

  return (name: string) => (isMissing(name) ? null : withAnyMethod(modules[name] ?? {}));
}

const withConstants = (constants: object) => ({ getConstants: () => constants });

/** Adds all methods that a module does not have here. They do nothing. */
const withAnyMethod = (module: object) =>
  new Proxy(module, {
    get: (_, name) => {
      if (name in module || name === 'then') return Reflect.get(module, name);
      return name === 'getConstants' ? () => ({}) : () => undefined;
    },
  });

function createStorage(stored: Stored) {
  return {
    getItem: async (key: string, namespace: string) => stored[namespace]?.[key] ?? null,
    async setItem(key: string, value: string, namespace: string) {
      stored[namespace] = { ...stored[namespace], [key]: value };
      return true;
    },
    removeItem: async (key: string, namespace: string) => delete stored[namespace]?.[key],
    getAllItems: async (namespace: string) => ({ ...stored[namespace] }),
  };
}

/** Stores secrets apart from the other items. */
function createKeychain(stored: Stored) {
  const { getItem, setItem, removeItem } = createStorage(stored);
  const sealed = (namespace: string) => `keychain/${namespace}`;
  return {
    getKeychainItem: (key: string, namespace: string) => getItem(key, sealed(namespace)),
    setKeychainItem: (key: string, value: string, namespace: string) =>
      setItem(key, value, sealed(namespace)),
    removeKeychainItem: (key: string, namespace: string) => removeItem(key, sealed(namespace)),
  };
}

/** Claims that every picture exists and has the same size. */
function createImageLoader(isApple: boolean) {
  const [width, height] = [400, 225];
  return {
    getSize: async () => (isApple ? [width, height] : { width, height }),
    getSizeWithHeaders: async () => ({ width, height }),
    prefetchImage: async () => true,
    prefetchImageWithMetadata: async () => true,
    queryCache: async () => ({}),
  };
}
