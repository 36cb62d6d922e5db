// What a native host offers a bundle: its modules, and a view manager that keeps the drawn tree.

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
/**
 * The same screen as WINDOW in physical pixels: 390 × 3 = 1170 and 844 × 3 = 2532. Change both
 * together.
 */
const PIXELS = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };

/** Modules that a host may lack; the app then does without them. Televisions lack the cast library's, too. */
const MISSING_MODULES = ['AppLoaderBridge', 'OfflineAssetsBridge', 'NativePerformanceCxx'];

/** `emit` sends a native event to the app. */
export function nativeModules({ platform, onError, emit }) {
  const isTelevision = platform === 'tvos' || platform === 'android_tv';
  const modules = {
    PlatformConstants: withConstants({
      interfaceIdiom: isTelevision ? 'tv' : 'phone',
      uiMode: isTelevision ? 'tv' : 'normal',
      systemName: 'iOS',
      osVersion: '18',
      Version: 35,
      Release: '15',
      isTesting: false,
      forceTouchAvailable: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 0 },
    }),
    DeviceInfo: withConstants({
      Dimensions: {
        window: WINDOW,
        screen: WINDOW,
        windowPhysicalPixels: PIXELS,
        screenPhysicalPixels: PIXELS,
      },
    }),
    RNCSafeAreaContext: withConstants({
      initialWindowMetrics: {
        insets: { top: 59, bottom: 34, left: 0, right: 0 },
        frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
      },
    }),
    SourceCode: withConstants({ scriptURL: `file:///${platform}.js` }),
    I18nManager: withConstants({
      isRTL: false,
      doLeftAndRightSwapInRTL: true,
      localeIdentifier: 'en_US',
    }),
    LumenoCommunicationModule: withConstants({
      platform,
      os_type: platform,
      uuid: 'stub-device',
      languageCode: 'en',
      languageLocale: 'en',
      countryLocale: 'US',
      versionName: '1.0.0',
    }),
    LocalStorage: storage(),
    SessionStorage: storage(),
    AppState: {
      ...withConstants({ initialAppState: 'active' }),
      // This one answers through a callback, not a promise, and does so before it returns.
      getCurrentAppState: (tell) => tell({ app_state: 'active' }),
    },
    RNGCCastContext: { getCastState: async () => 'notConnected' },
    RNGCSessionManager: { getCurrentCastSession: async () => null },
    RNCNetInfo: {
      // The device claims to be online although every request is refused, so the app meets failing
      // requests and not a missing connection.
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    },
    Networking: refusingNetwork(emit),
    LinkingManager: { getInitialURL: async () => null },
    IntentAndroid: { getInitialURL: async () => null },
    ExceptionsManager: { reportException: ({ message, stack }) => onError(`${message}\n${callers(stack)}`) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: { linkRootNode: () => ({}), getBoundingClientRect: () => [0, 0, 0, 0] },
  };
  // The cast modules stand in the table for all platforms, and televisions get null for them here.
  const isMissing = (name) => MISSING_MODULES.includes(name) || (isTelevision && name.startsWith('RNGC'));
  // A name that is neither in the table nor missing gets an empty forgiving module, not null, so
  // code that insists on a module still starts.
  return (name) => (isMissing(name) ? null : forgiving(modules[name] ?? {}));
}

const withConstants = (constants) => ({ getConstants: () => constants });

/** Every request fails, so that the app goes on with what it was built with. */
function refusingNetwork(emit) {
  let lastRequest = 0;
  return {
    // iOS numbers the requests itself, Android is given the number
    sendRequest: (...given) => {
      // A function as the last argument marks the iOS form: the first such request is told the
      // number 1. Otherwise the number is the third argument.
      const callback = given.at(-1);
      lastRequest += 1;
      const request = typeof callback === 'function' ? lastRequest : given[2];
      if (typeof callback === 'function') callback(request);
      // The timeout lets sendRequest return first, so that the caller can note the number before
      // the failure for it arrives.
      setTimeout(() => emit('didCompleteNetworkResponse', [request, 'no network', false]));
    },
  };
}

/**
 * Each call makes a map of its own, so local and session storage stay apart. An item is kept under
 * "namespace/key", and a key that was not set reads as null.
 */
function storage() {
  const items = new Map();
  const address = (key, namespace) => `${namespace}/${key}`;
  return {
    getItem: async (key, namespace) => items.get(address(key, namespace)) ?? null,
    setItem: async (key, value, namespace) => void items.set(address(key, namespace), value),
    removeItem: async (key, namespace) => void items.delete(address(key, namespace)),
    getAllItems: async () => ({}),
  };
}

/** A method that nobody described does nothing. */
const forgiving = (module) =>
  new Proxy(module, {
    get: (_, name) => {
      // If `then` were answered with a function, `await` would take the module for a promise and
      // wait forever, because that function never calls back.
      if (name in module || name === 'then') return module[name];
      return name === 'getConstants' ? () => ({}) : () => undefined;
    },
  });

const callers = (stack = []) =>
  stack
    .slice(0, 4)
    .map(({ methodName }) => `  in ${methodName}`)
    .join('\n');

/** The toolkit's view manager: `drawn()` gives the views of the last complete drawing. */
export function viewManager() {
  let root = [];
  // The default makes a new array for each node, which matters because appendChild changes it in
  // place.
  const node = (viewName, props, children = []) => ({ viewName, props, children });
  const manager = {
    createNode: (_tag, viewName, _root, props) => node(viewName, props),
    cloneNode: ({ viewName, props, children }) => node(viewName, props, children),
    // Called without children, this gives the clone an empty array of its own, to be filled
    // without touching the earlier tree.
    cloneNodeWithNewChildren: ({ viewName, props }, children) => node(viewName, props, children),
    // `changed` holds only the differences, so props it does not name keep their values.
    cloneNodeWithNewProps: ({ viewName, props, children }, changed) =>
      node(viewName, { ...props, ...changed }, children),
    cloneNodeWithNewChildrenAndProps: ({ viewName, props }, ...given) => {
      // Children and props are told apart by type, not by position: the array is the children, and
      // the first other value is the props. If only props are given, the clone starts without
      // children.
      const children = given.find(Array.isArray);
      return node(viewName, { ...props, ...given.find((value) => value !== children) }, children);
    },
    createChildSet: () => [],
    appendChild: (parent, child) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set, child) => void set.push(child),
    // Only here does a finished set replace the tree, so a drawing still in progress does not show
    // in `drawn()`. Before the first one, the tree is an empty array.
    completeRoot: (_tag, set) => {
      root = set;
    },
  };
  // `drawn` is a function because `root` is reassigned with each drawing. Methods not listed
  // above, such as those for measuring, do nothing.
  return { manager: forgiving(manager), drawn: () => root };
}
