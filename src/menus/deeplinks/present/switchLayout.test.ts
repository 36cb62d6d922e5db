import { expect, test } from 'vitest';
import { publishedAddresses } from '../../../config/settings';
import { SESSION_NAMESPACE, sessionStorage } from '../../../core/bridge/storage';
import { getLayoutAddresses } from './switchLayout';

const session = {
  accountsAccountId: '',
  accountsAccountID: '"account"',
  bundleIdentifier: 'app',
  version_name: '1.0',
  app_family_id: 7,
  store: 'play',
};

test('a layout is looked for where the session says', () => {
  const { layout, cellStyles } = getLayoutAddresses('a/../b', session);
  expect(layout).toMatch(/\/vetto\/accounts\/account\/apps\/app\/play\/1.0\/layouts\/a%2F..%2Fb.json$/);
  expect(cellStyles).toMatch(/\/accounts\/account\/app_families\/7\/layouts\/a%2F..%2Fb\/cell_styles.json$/);
});

test("in a browser, another layout is looked for beside the app's own", async () => {
  const addresses = getLayoutAddresses('summer', await sessionStorage.getAllItems(SESSION_NAMESPACE));
  expect(addresses).toEqual({
    layout: publishedAddresses.build('layouts/summer.json'),
    cellStyles: publishedAddresses.family('layouts/summer/cell_styles.json'),
  });
});

test('ids that lead elsewhere and incomplete sessions are refused', () => {
  for (const id of ['.', '..']) expect(() => getLayoutAddresses(id, session)).toThrow();
  expect(() => getLayoutAddresses('a', { ...session, store: '' })).toThrow(
    'store is not available in session storage data',
  );
});
