/*
 * Checks the addresses from which another layout is fetched, first with fixed session data and
 * then with the data in session storage. It also checks that bad ids and incomplete data throw
 * before an address is returned.
 */
import { expect, test } from 'vitest';
import { publishedAddresses } from '../../../config/settings';
import { SESSION_NAMESPACE, sessionStorage } from '../../../core/bridge/storage';
import { getLayoutAddresses } from './switchLayout';

/**
 * The account is stored with its quotation marks, yet the addresses must contain plain `account`.
 */
const session = {
  accountsAccountId: '',
  accountsAccountID: '"account"',
  bundleIdentifier: 'app',
  version_name: '1.0',
  app_family_id: 7,
  store: 'play',
};

test("a layout's addresses are built from the session data", () => {
  // The slashes are encoded, so `a/../b` stays a single path segment, `a%2F..%2Fb`, and cannot
  // climb to another directory.
  const { layout, cellStyles } = getLayoutAddresses('a/../b', session);
  expect(layout).toMatch(/\/vetto\/accounts\/account\/apps\/app\/play\/1.0\/layouts\/a%2F..%2Fb.json$/);
  expect(cellStyles).toMatch(/\/accounts\/account\/app_families\/7\/layouts\/a%2F..%2Fb\/cell_styles.json$/);
});

test("in browsers, another layout has an address beside the app's own layout", async () => {
  const addresses = getLayoutAddresses('summer', await sessionStorage.getAllItems(SESSION_NAMESPACE));
  expect(addresses).toEqual({
    layout: publishedAddresses.build('layouts/summer.json'),
    cellStyles: publishedAddresses.family('layouts/summer/cell_styles.json'),
  });
});

test('layout ids that lead to another directory and incomplete session data are refused', () => {
  // Encoding leaves dots as they are, so these two ids need a check of their own.
  for (const id of ['.', '..']) expect(() => getLayoutAddresses(id, session)).toThrow();
  expect(() => getLayoutAddresses('a', { ...session, store: '' })).toThrow(
    'store is not available in session storage data',
  );
});
