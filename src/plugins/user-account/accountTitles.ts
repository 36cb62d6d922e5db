/*
 * Turns a stored login and the localized texts into the strings shown about the user. The labels
 * come straight from the texts, while the name and the subscription line depend on the login and
 * are null when it lacks the data.
 */
import type { LoginModel } from './loginModel';
import type { AccountTexts } from './manifest';

/** The texts that the component shows about the user. */
export interface AccountTitles {
  readonly account_title: string;
  /**
   * The stored user id itself, not the text with the same key.
   */
  readonly user_name_title: string | null;
  readonly subscription_title: string;
  readonly subscription_expiration_title: string | null;
  readonly logout_title_text: string;
}

export const getAccountTitles = (model: LoginModel, texts: AccountTexts): AccountTitles => ({
  account_title: texts.account_title,
  user_name_title: model.userId,
  subscription_title: texts.subscription_title,
  subscription_expiration_title: getSubscriptionData(model, texts.subscription_expiration_title),
  logout_title_text: texts.logout_title_text,
});

/** Describes the subscription, for example "Monthly 10.99$ - renews 5/10/2021". */
function getSubscriptionData(
  { subscriptionPrice, subscriptionRenewsDate }: LoginModel,
  renews: string,
): string | null {
  // `UserAccount` chooses its view by whether this text exists, so null matters here.
  if (!subscriptionPrice && !subscriptionRenewsDate) return null;
  // The renewal text appears only together with a date: a price alone gives "Monthly 10.99$".
  return [subscriptionPrice, subscriptionRenewsDate && renews, subscriptionRenewsDate]
    .filter(Boolean)
    .join(' ');
}
