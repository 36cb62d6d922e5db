/*
 * Collects the hooks of a target screen, sorts them by weight and runs them one at a time, each
 * with the payload left by the one before. `runHooks` starts the first hook of the list and
 * `handleAnswer` calls it again with the rest, until the list is empty or a hook fails or cancels.
 * Callers learn about progress only through events, and must subscribe before `handleHooks`, since
 * hooks may answer synchronously. `disposed` is shared by all these steps and silences the chain
 * once it is set.
 */
import { dropWhile, isEmptyObject, sortBy } from 'es-toolkit';
import { hasPlayerPlugin, type TargetScreen } from '../navigation/routes';
import { isOffline } from '../network/connection';
import { getPlugin } from '../plugins/lookup';
import type { Rivers } from '../store/types';
import type { ScreenHookEntry } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import { hooksLogger, type Logger } from '../utils/logger';
import { subscriber } from '../utils/subscriber';
import { createHookPlugin, getHookRoute, startHook } from './Hook';
import { withoutMark } from './skipMark';
import type { HookCallbackPayload, HookPayload, HookPlugin, HookPluginModule, HookScreenData } from './types';

interface HookResult {
  /** Absent when no hook ran. */
  readonly hookPlugin?: HookPlugin;
  readonly payload: HookPayload;
  /** Call this function after the result has been handled. */
  readonly callback?: () => void;
}

/** The events of a chain of hooks. The last event is "error", "cancel" or "complete". */
export interface HookEvents {
  /**
   * The outer `payload` is the data for the hook's screen. The item being opened is
   * `payload.payload`, and the screen answers through `payload.callback`.
   */
  presentScreenHook: { hookPlugin: HookPlugin; route: string; payload: HookScreenData };
  startBackgroundHook: { route: string; payload: HookScreenData };
  /**
   * Sent before the next hook starts, so listeners can still dispose the chain at this point.
   */
  success: HookResult;
  error: HookResult & { error: unknown };
  cancel: HookResult;
  complete: HookResult;
}

export interface HooksManager {
  on<E extends keyof HookEvents>(event: E, handler: (data: HookEvents[E]) => void): HooksManager;
  /** Runs the hooks one after another. Every hook gets the payload that the previous hook returned. */
  handleHooks(payload: HookPayload): HooksManager;
  /** Ends the chain. Later answers of its hooks are ignored. */
  dispose(): void;
}

interface Options {
  readonly rivers: Rivers;
  readonly plugins: readonly PluginRecord[];
  readonly targetScreen: TargetScreen | null;
}

/** The chain of hooks that run before the target screen opens. */
export function HooksManager(options: Options): HooksManager {
  const hub = subscriber();
  const logger = hooksLogger.addSubsystem('HooksManager').addContext({ targetScreen: options.targetScreen });
  const trace = (message: string, data: object) => logger.log({ message, data, jsOnly: true });
  // Never goes back to false, so a disposed manager cannot run another chain.
  let disposed = false;
  // The payload as the caller passed it, before a hook changed it. `withoutMark` needs it to keep
  // a skip mark that the caller had set.
  let given: HookPayload;

  const manager: HooksManager = {
    on(event, handler) {
      hub.on(event, handler);
      return manager;
    },
    handleHooks(payload) {
      given = payload;
      // Hooks are built anew for each call. Going offline in the middle of a chain does not change
      // its list.
      const hooks = createHooks(options, logger);
      if (hooks.length > 0) {
        trace('Starting hooks execution', { hooks: hooks.map(({ identifier }) => identifier), payload });
      }
      runHooks(withoutSkipped(hooks, payload), { payload });
      return manager;
    },
    dispose() {
      disposed = true;
    },
  };

  function notify<E extends keyof HookEvents>(event: E, data: HookEvents[E]) {
    if (!disposed) hub.invokeHandler(event, data);
  }

  /** Logs only the hook's identifier, because its configuration may contain secrets. */
  function traceHook(message: string, { hookPlugin, payload }: HookResult) {
    trace(message, { hook: hookPlugin?.identifier, payload });
  }

  function runHooks([hookPlugin, ...rest]: readonly HookPlugin[], previous: HookResult) {
    // A listener of "success" may have disposed the chain just before this call, and then the next
    // hook must not start.
    if (disposed) return;
    if (!hookPlugin) {
      if (previous.hookPlugin) traceHook('Hook Sequence completed successfully', previous);
      // Spreading `previous` hands the last hook's callback to the listeners of "complete".
      return notify('complete', { ...previous, payload: withoutMark(previous.payload, given) });
    }

    const { payload } = previous;
    const toScreen = (callback: HookScreenData['callback']) => ({
      hookPlugin,
      route: getHookRoute(hookPlugin),
      payload: { hookPlugin, payload, callback },
    });
    // A missing, null or `{}` payload is replaced by the hook's own input. If the input was `>`
    // and the answer holds `{}`, the next hook gets `>`.
    const answer = ({ payload: answered, ...result }: HookCallbackPayload) =>
      handleAnswer(hookPlugin, rest, {
        ...result,
        payload: isEmptyObject(answered ?? {}) ? payload : answered,
      });
    startHook(hookPlugin, payload, answer, {
      presentScreen: (callback) => {
        traceHook('Presenting screen hook', { hookPlugin, payload });
        notify('presentScreenHook', toScreen(callback));
      },
      startBackground: (callback) => notify('startBackgroundHook', toScreen(callback)),
    });
  }

  function handleAnswer(hookPlugin: HookPlugin, rest: readonly HookPlugin[], answer: HookCallbackPayload) {
    if (disposed) return;
    const { success, error, payload, callback } = answer;
    const result = { hookPlugin, payload, callback };

    // Checked before `success`, so an answer with both an error and `success: true` ends the
    // chain.
    if (error) {
      logger.error({
        message: 'hook returned with an error',
        data: { payload, hook: hookPlugin.identifier },
        error,
      });
      notify('error', { ...result, error });
    } else if (success) {
      traceHook('Hook successfully finished', result);
      // Worked out before "success" is sent, because it decides whether this hook is the last. If
      // every hook left asks to be skipped, this one's callback travels with "complete".
      const remaining = withoutSkipped(rest, payload);
      // the callback of the last hook is passed on with "complete", to be called when the target is open
      notify('success', remaining.length > 0 ? result : { hookPlugin, payload });
      runHooks(remaining, result);
    } else {
      traceHook('Hook was cancelled', result);
      notify('cancel', result);
    }
  }

  return manager;
}

/**
 * Drops hooks only from the front. With a and c asking to be skipped, [a, b, c] becomes [b, c],
 * and c is asked again with the payload that b returned.
 */
const withoutSkipped = (hooks: readonly HookPlugin[], payload: HookPayload) =>
  dropWhile(hooks, ({ module }) => module.skipHook?.(payload) === true);

function createHooks({ rivers, plugins, targetScreen }: Options, logger: Logger): HookPlugin[] {
  const entries = [
    ...(needsPlayerHooks(targetScreen, plugins) ? getPlayerHooks(plugins) : []),
    ...(targetScreen?.hooks?.preload_plugins ?? []),
  ];

  const hooks = entries.flatMap((entry) => {
    const plugin = getPlugin(entry.identifier, plugins);
    // A plugin that is unknown or has no module is logged and left out, and the rest of the chain
    // still runs.
    if (plugin?.module) return [createHookPlugin(entry, plugin, rivers)];
    const message = `Could not find hook plugin ${entry.identifier} - skipping execution`;
    logger.warning({ message, data: { hook: entry } });
    return [];
  });
  const serving = isOffline() ? hooks.filter(({ module }) => module.worksOffline) : hooks;
  // Weights may be strings, and as text "10" would come before "9". For equal weights the order of
  // `entries` stays, with player hooks ahead of the screen's own.
  return sortBy(serving, [({ weight }) => Number(weight)]);
}

function needsPlayerHooks(target: TargetScreen | null, plugins: readonly PluginRecord[]): boolean {
  // A target with either field is judged by its own data. The plugin lookup below serves only
  // targets that have neither.
  if (target?.screenType || target?.plugin_type) {
    return target.screenType === 'playable' || hasPlayerPlugin(target);
  }
  return getPlugin(target?.type, plugins)?.type === 'player';
}

/**
 * Finds hooks that plugins declare for themselves, without an entry in the screen's configuration.
 * Without a weight of their own they get 1.
 */
const getPlayerHooks = (plugins: readonly PluginRecord[]): ScreenHookEntry[] =>
  plugins.flatMap(({ identifier, module }) => {
    const { hasPlayerHook, weight = 1 } = (module ?? {}) as HookPluginModule;
    return hasPlayerHook === true ? [{ identifier, weight }] : [];
  });
