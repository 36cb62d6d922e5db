import type { AlertButton, Dialogs } from '../contract';
// not imported on demand: the first dialog may have to say that there is no network
import { showDialog } from './dialog';

const COPY: AlertButton = { text: 'Copy' };
const CANCEL: AlertButton = { text: 'Cancel', style: 'cancel' };

export const dialogs: Dialogs = {
  alert: (title, message, buttons = [], onDismiss) =>
    void showDialog({ title, message, buttons }).then((pressed) =>
      pressed ? pressed.onPress?.() : onDismiss?.(),
    ),
  share: (content) => ('share' in navigator ? shareWithSystem(content) : shareByCopy(content)),
};

type Content = Parameters<Dialogs['share']>[0];

const answer = (isShared: boolean) => ({ action: isShared ? 'sharedAction' : 'dismissedAction' });

async function shareWithSystem({ title, message, url }: Content) {
  try {
    await navigator.share({ title, text: message, url });
    return answer(true);
  } catch (error) {
    if ((error as Error).name === 'AbortError') return answer(false);
    throw error;
  }
}

/** For browsers without a share sheet: shows the text in a dialog, with a button that copies it. */
async function shareByCopy({ title = 'Share', message, url }: Content) {
  const text = [message, url].filter(Boolean).join('\n');
  const pressed = await showDialog({ title, message: text, buttons: [CANCEL, COPY] });
  if (pressed !== COPY) return answer(false);
  await navigator.clipboard.writeText(text);
  return answer(true);
}
