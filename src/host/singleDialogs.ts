import type { AlertButton, Dialogs } from './contract';

const OK: AlertButton = { text: 'OK' };

/** A dialog equal to one that stands is not shown again: whoever asks for it hears that it was cancelled. */
export function singleDialogs(dialogs: Dialogs): Dialogs {
  const standing = new Set<string>();

  return {
    alert(title, message, buttons = [OK]) {
      const key = JSON.stringify([title, message, buttons]);
      const cancel = () => buttons.find(({ style }) => style === 'cancel')?.onPress?.();
      if (standing.has(key)) return cancel();
      standing.add(key);
      const closing = buttons.map((button) => ({
        ...button,
        onPress() {
          standing.delete(key);
          button.onPress?.();
        },
      }));
      dialogs.alert(title, message, closing, () => {
        standing.delete(key);
        cancel();
      });
    },
    async share(content) {
      const key = JSON.stringify(content);
      if (standing.has(key)) return { action: 'dismissedAction' };
      standing.add(key);
      try {
        return await dialogs.share(content);
      } finally {
        standing.delete(key);
      }
    },
  };
}
