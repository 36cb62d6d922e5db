/*
 * Writes and removes made-up logins under the namespaces of `DUMMY_KEYS`, where
 * `loginModelForButton` reads them in dummy mode like other logins. The item keys must match the
 * key names in `DUMMY_KEYS`, or the values would not be found.
 */
import { localStorage } from '../../core/bridge/storage';
import { type ButtonNumber, DUMMY_KEYS } from './loginKeys';

/** The items that a real login would store, by key. */
const DUMMY_LOGINS: Readonly<Record<ButtonNumber, Readonly<Record<string, string>>>> = {
  1: { access_token: 'plain_chit', user_id: 'posy@example.com' },
  2: {
    access_token: 'plain_chit',
    user_id: 'bruno@example.com',
    price_key: 'Monthly 10.99$',
    renew_date_key: '5/10/2021',
  },
};

export async function mimicLogin(number: ButtonNumber): Promise<void> {
  for (const [key, value] of Object.entries(DUMMY_LOGINS[number])) {
    await localStorage.setItem(key, value, DUMMY_KEYS[number].namespace);
  }
}

/**
 * Clears the dummy logins of both buttons, whichever was used, by removing the keys that
 * `mimicLogin` writes.
 */
export async function mimicLogout(): Promise<void> {
  for (const number of [1, 2] as const) {
    for (const key of Object.keys(DUMMY_LOGINS[number])) {
      await localStorage.removeItem(key, DUMMY_KEYS[number].namespace);
    }
  }
}
