import { host } from '../../host/host';

export interface PromptButton {
  readonly label: string | undefined;
  readonly onPress?: () => unknown;
  readonly useDestructiveStyle?: boolean;
}

/** Asks, and stays until a button is chosen. One without an action only closes it. */
export const promptAction = (title: string | undefined, buttons: readonly PromptButton[]): void =>
  host.dialogs.alert(
    title ?? '',
    undefined,
    buttons.map(({ label, onPress, useDestructiveStyle }) => ({
      text: label ?? '',
      onPress: () => void onPress?.(),
      style: useDestructiveStyle ? 'destructive' : 'default',
    })),
  );
