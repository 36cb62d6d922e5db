/** The texts to show when the layout does not define them. */
export const defaultTexts: Readonly<Record<string, string>> = {
  plugin_on_key: 'Plugin enabled',
  plugin_off_key: 'Plugin disabled',
  plugin_hint_description_to_disable: 'Push the button to disable plugin',
  plugin_hint_description_to_enabled: 'Push the button to enable plugin',
  confirmation_alert_title: 'Warning!',
  confirmation_alert_to_dissable: 'Do you really want to disable plugin?',
  confirmation_alert_to_enable: 'Do you really want to enable plugin?',
  confirmation_alert_cancel_button: 'Cancel',
  confirmation_alert_confirm_button: 'Yes',
};
