type CloseApple = (button: number) => void;
type CloseAndroid = (action: string) => void;

/** Notes the titles of the app's alerts, and closes each alert at once. */
export function createAlerts() {
  const titles: string[] = [];
  return {
    titles,
    modules: {
      // its name on iOS
      AlertManager: {
        alertWithArgs({ title }: { title: string }, close: CloseApple) {
          titles.push(title);
          close(0);
        },
      },
      // its name on Android
      DialogManagerAndroid: {
        getConstants: () => ({ dismissed: 'dismissed' }),
        showAlert({ title }: { title: string }, _onError: unknown, close: CloseAndroid) {
          titles.push(title);
          close('dismissed');
        },
      },
    },
  };
}
