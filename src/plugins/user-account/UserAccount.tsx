/*
 * Draws one of three states: a placeholder until the logins are known, the account details, or the
 * login view. `useLogins` supplies the logins, `activeLoginModel` picks the one to show, and
 * `getAccountTitles` turns it into texts. Presses go to `logIn` with the button's number, or to
 * `logOut`.
 */
import { View } from 'react-native';
import { Focusable } from '../../core/focus/Focusable';
import { mergeStyles } from '../../core/theme/configurationValues';
import { useTheme } from '../../core/theme/ThemeManager';
import { useLocalizedStrings } from '../../core/utils/localization';
import { isTV } from '../../core/utils/platform';
import type { UIComponentProps } from '../../screens/river/types';
import { getAccountTitles } from './accountTitles';
import { defaultTexts } from './manifest';
import { activeLoginModel, useLoginButtons } from './useLoginButtons';
import { useLogins } from './useLogins';
import { AccountInfo, LoginFlow } from './views';

const MARGIN = 20;

/** Shows who is logged in, with buttons to log in and out. */
export function UserAccount(props: UIComponentProps) {
  const { component } = props;
  const { localizations, styles = {} } = component;
  const texts = mergeStyles(defaultTexts, useLocalizedStrings({ localizations }));
  const theme = useTheme();
  const logins = useLogins(props);
  // Hooks must run in each render, so an empty object stands in while `logins` is still missing.
  const { logIn, logOut } = useLoginButtons(component, logins ?? {});

  const active = activeLoginModel(logins ?? {});
  const titles = active ? getAccountTitles(active, texts) : undefined;
  const box = {
    maxWidth: '100%',
    alignItems: 'center',
    paddingLeft: theme.component_padding_left,
    paddingRight: theme.component_padding_right,
    paddingBottom: theme.component_margin_bottom,
    marginTop: marginOf(styles.custom_margin_top),
    marginBottom: marginOf(styles.custom_margin_bottom),
  } as const;
  // The account details need both a user name and a subscription text. A login of type `in_player`
  // has no subscription keys, so its expiration title is null and `LoginFlow` is drawn instead,
  // with the titles passed along.
  return (
    <View style={box}>
      {!logins ? (
        <Waiting />
      ) : titles?.user_name_title && titles.subscription_expiration_title ? (
        <AccountInfo styles={styles} titles={titles} onLogout={logOut} />
      ) : (
        <LoginFlow
          styles={styles}
          texts={texts}
          titles={titles}
          onLogin1={() => logIn(1)}
          onLogin2={() => logIn(2)}
          onLogout={logOut}
        />
      )}
    </View>
  );
}

/** Holds the remote control's focus until the buttons appear. */
const Waiting = isTV() ? () => <Focusable>{() => null}</Focusable> : () => null;

/**
 * A missing or non-numeric margin gives 20, while "0" gives 0. Null is tested first because
 * `Number(null)` is 0, which would lose the default.
 */
function marginOf(value: unknown): number {
  const margin = value == null ? Number.NaN : Number(value);
  return Number.isNaN(margin) ? MARGIN : margin;
}
