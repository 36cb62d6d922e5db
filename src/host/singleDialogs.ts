/*
 * Wraps the host's dialogs and keeps a key for each open one in a set that `alert` and `share` use
 * together. A key is added before the dialog opens and removed when it closes.
 */
import type { AlertButton, Dialogs } from './contract';

const OK: AlertButton = { text: 'OK' };

/** Shows no second copy of a dialog that is already open. The second request is answered as cancelled. */
export function singleDialogs(dialogs: Dialogs): Dialogs {
  const open = new Set<string>();

  return {
    alert(title, message, buttons = [OK]) {
      // JSON leaves out functions, so buttons with other handlers but equal texts give the same
      // key.
      const key = JSON.stringify([title, message, buttons]);
      const cancel = () => buttons.find(({ style }) => style === 'cancel')?.onPress?.();
      if (open.has(key)) return cancel();
      open.add(key);
      const closing = buttons.map((button) => ({
        ...button,
        onPress() {
          // Removed first, so that the handler can open the same dialog again.
          open.delete(key);
          button.onPress?.();
        },
      }));
      dialogs.alert(title, message, closing, () => {
        open.delete(key);
        cancel();
      });
    },
    async share(content) {
      const key = JSON.stringify(content);
      if (open.has(key)) return { action: 'dismissedAction' };
      open.add(key);
      try {
        return await dialogs.share(content);
      } finally {
        open.delete(key);
      }
    },
  };
}
