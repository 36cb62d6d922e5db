import { useNavigationSource } from '../../../../core/navigation/useNavigation';
import { appStore } from '../../../../core/store/appStore';
import { parseJsonIfNeeded } from '../../../../core/utils/json';
import { getOwn } from '../../../../core/utils/objects';
import { webViewLogger } from '../logger';
import type { HookProps } from '../types';
import { useLeave } from '../useLeave';
import { COMMANDS } from './commands';
import type { JsBridgeMessage } from './events';
import { invokeWebCallback } from './jsBridge';
import { resolveBridgeAction } from './resolveBridgeAction';

/** Acts upon the messages of the page; what an action answers goes back by `runInPage`. */
export function usePageMessages(
  hooksProps: HookProps,
  runInPage: (script: string) => void,
): (data: unknown) => void {
  const { get } = useNavigationSource();
  const leave = useLeave(hooksProps);

  return (data) => {
    const message = (parseJsonIfNeeded(data) ?? {}) as JsBridgeMessage;
    const command = getOwn(COMMANDS, message.type);
    if (!command) return void answer(message, runInPage);
    command(message.payload ?? {}, { hooksProps, leave, navigator: get(), rivers: appStore.get('rivers') });
  };
}

async function answer({ type, payload, meta }: JsBridgeMessage, runInPage: (script: string) => void) {
  try {
    const act = resolveBridgeAction(type);
    if (!act) throw new Error(`A page asked for an unknown action: ${type}`);
    const result = await act(payload);
    if (meta !== undefined && meta !== null) runInPage(invokeWebCallback(meta, [result]));
  } catch (error) {
    webViewLogger.error(error as Error);
  }
}
