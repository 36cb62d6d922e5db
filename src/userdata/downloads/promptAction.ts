import { host } from '../../host/host';

export interface PromptButton {
  readonly label: string | undefined;
  readonly onPress?: () => unknown;
  readonly useDestructiveStyle?: boolean;
}

/** Shows a dialog until the viewer presses a button. A button without `onPress` only closes the dialog. */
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
