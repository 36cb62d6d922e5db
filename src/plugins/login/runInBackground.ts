import { PresentHookPluginOneTime } from '../../core/screenHooks/PresentHookPluginOneTime';
import { skipHook } from '../../core/screenHooks/skipMark';
import type { HookCallback, HookPayload, HookPlugin } from '../../core/screenHooks/types';
import { LoginFlowDataModel } from './LoginFlowDataModel';
import { log_error, log_info, PLUGIN_ID, reportOf } from './loginLogger';

type Asked = Partial<Pick<HookPlugin, 'screen_id' | 'general' | 'configuration'>>;

/**
 * Calls `callback` to open the item if the user is logged in, or `presentUI` to show the login page. Resolves
 * after one of these calls.
 */
export async function runInBackground(
  payload: HookPayload,
  callback: HookCallback,
  { screen_id, general, configuration }: Asked,
  presentUI: () => void,
): Promise<void> {
  const pass = () => callback({ success: true, payload });
  const guard = PresentHookPluginOneTime(PLUGIN_ID, screen_id, general);
  const dataModel = new LoginFlowDataModel(configuration as Record<string, unknown> | null | undefined);

  try {
    if (await guard.shouldPresentScreen()) {
      const mark = skipMarkOf(payload);
      if (mark) {
        log_info(`runInBackground: Background mode finished, payload force to skip hook ${mark}`);
        await guard.onFinishHookSuccessfully();
        return pass();
      }
    } else {
      log_info('runInBackground: Background mode finished, hook plugin will be skipped');
    }

    if (await dataModel.refreshToken()) pass();
    else presentUI();
  } catch (error) {
    const report = reportOf(error);
    log_error(`runInBackground: error: ${report.message}, hook invokation failed`, { error: report });
    presentUI();
  }
}

/** An item of the first-time steps may skip the login with `skip_hook`, but not if it requires a login. */
const skipMarkOf = (payload: HookPayload): unknown =>
  !payload?.extensions?.requires_authentication && skipHook(payload);
