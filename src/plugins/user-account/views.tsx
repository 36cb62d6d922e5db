/*
 * Draws the account component from plain props, either as a panel about the user or as a column of
 * login buttons that gives way to a logout button. Neither view keeps state or looks up a login:
 * the texts and styles decide what appears, and presses go straight to the given handlers.
 */
import { StyleSheet, View } from 'react-native';
import { FocusableGroup } from '../../core/focus/Focusable';
import type { Section } from '../../core/types/configuration';
import type { AccountTitles } from './accountTitles';
import { Button, InfoView, TextView, UserPhoto } from './elements';
import type { AccountTexts } from './manifest';

interface AccountInfoProps {
  readonly styles: Section;
  /**
   * An empty `user_name_title` or `subscription_expiration_title` hides its whole row, heading
   * included. The logout button is drawn in either case.
   */
  readonly titles: AccountTitles;
  readonly onLogout: () => void;
}

/** Shows the user's name and subscription, with a logout button. */
export const AccountInfo = ({ styles, titles, onLogout }: AccountInfoProps) => (
  <View style={layout.column}>
    <UserPhoto styles={styles} />
    {titles.user_name_title ? (
      <InfoView styles={styles} title={titles.account_title} text={titles.user_name_title} />
    ) : null}
    {titles.subscription_expiration_title ? (
      <InfoView
        styles={styles}
        title={titles.subscription_title}
        text={titles.subscription_expiration_title}
      />
    ) : null}
    <Button styles={styles} styleKey="button_logout" text={titles.logout_title_text} onPress={onLogout} />
  </View>
);

interface LoginFlowProps {
  readonly styles: Section;
  readonly texts: AccountTexts;
  /** The texts about the user; undefined if nobody is logged in. */
  readonly titles: AccountTitles | undefined;
  /**
   * The login handlers can be reached only while `titles` is undefined, and `onLogout` only while
   * it is set. `onLogin2` also needs `button_2_login_enabled`, since its button is not drawn
   * otherwise.
   */
  readonly onLogin1: () => void;
  readonly onLogin2: () => void;
  readonly onLogout: () => void;
}

/** The login buttons. For a logged-in user without subscription data, a logout button instead. */
export const LoginFlow = ({ styles, texts, titles, onLogin1, onLogin2, onLogout }: LoginFlowProps) => (
  <View style={layout.column}>
    <UserPhoto styles={styles} />
    {titles ? (
      <>
        <TextView styles={styles} styleKey="info_label_description" text={titles.user_name_title} />
        <Button
          id="button_logout"
          styles={styles}
          styleKey="button_logout_big"
          text={texts.logout_title_text}
          onPress={onLogout}
        />
      </>
    ) : (
      <FocusableGroup vertical>
        <Button
          styles={styles}
          styleKey="button_1"
          text={texts.login_button_1_title_text}
          onPress={onLogin1}
        />
        {styles.button_2_login_enabled ? (
          <Button
            styles={styles}
            styleKey="button_2"
            text={texts.login_button_2_title_text}
            onPress={onLogin2}
          />
        ) : null}
      </FocusableGroup>
    )}
  </View>
);

/**
 * Shared by both views. Centring also keeps the children at their own width, where the default
 * would stretch them.
 */
const layout = StyleSheet.create({ column: { width: '100%', alignItems: 'center' } });
