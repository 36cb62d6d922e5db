import vm from 'node:vm';

interface Bundle {
  readonly script: string;
  /** The functions that React Native renders its views with. */
  readonly viewManager: object;
  readonly findModule: (name: string) => object | null;
}

interface CallableModules {
  readonly AppRegistry: { runApplication(name: string, parameters: object): void };
  readonly RCTDeviceEventEmitter: { emit(event: string, ...details: unknown[]): void };
}

type Run = (...given: unknown[]) => unknown;

const APPLICATION = 'LumenoApp';
const FRAME_MS = 16;
/** The app's own log records do not fail a test: without a network the app logs many errors. */
const LOG_RECORD = /^\[Lumeno/;

/** Runs a native bundle with the globals of a device only, without the globals of a browser or of Node. */
export function createEngine(onError: (error: string) => void) {
  const callableModules = new Map<string, () => unknown>();
  let isRunning = false;

  const moduleOf = <Name extends keyof CallableModules>(name: Name) =>
    callableModules.get(name)?.() as CallableModules[Name];

  /** Runs code of the app, and reports the errors that it throws. Does nothing once the app has ended. */
  function inApp(run: () => unknown): void {
    if (!isRunning) return;
    try {
      run();
    } catch (error) {
      onError((error as Error).stack ?? String(error));
    }
  }
  const later =
    (run: Run) =>
    (...given: unknown[]) =>
      inApp(() => run(...given));

  function noteError(...details: unknown[]): void {
    const text = details.join(' ');
    if (!LOG_RECORD.test(text)) onError(text);
  }

  const globals = {
    console: new Proxy({}, { get: (_, level) => (level === 'error' ? noteError : () => undefined) }),
    // some devices do not have the AirPlay button
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'AirPlayButtonModule',
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, load: () => unknown) => callableModules.set(name, load),
    nativePerformanceNow: () => performance.now(),
    performance: { now: () => performance.now() },
    setTimeout: (run: Run, ...rest: [number?]) => setTimeout(later(run), ...rest),
    clearTimeout,
    setInterval: (run: Run, ...rest: [number?]) => setInterval(later(run), ...rest),
    clearInterval,
    setImmediate: (run: Run, ...given: unknown[]) => setImmediate(later(run), ...given),
    clearImmediate,
    requestAnimationFrame: (draw: Run) => setTimeout(() => later(draw)(performance.now()), FRAME_MS),
    cancelAnimationFrame: clearTimeout,
  };

  return {
    inApp,
    emit: (event: string, ...details: unknown[]) =>
      inApp(() => moduleOf('RCTDeviceEventEmitter').emit(event, ...details)),
    start({ script, viewManager, findModule }: Bundle): void {
      isRunning = true;
      const engine: Record<string, unknown> = {
        ...globals,
        nativeFabricUIManager: viewManager,
        __turboModuleProxy: findModule,
        nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
      };
      engine.global = engine;
      engine.globalThis = engine;
      vm.runInContext(script, vm.createContext(engine), { filename: 'app.js' });
      moduleOf('AppRegistry').runApplication(APPLICATION, { rootTag: 1, initialProps: {}, fabric: true });
    },
    stop: () => {
      isRunning = false;
    },
  };
}
