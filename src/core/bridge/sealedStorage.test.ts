/*
 * Tests the sealed storage against a simulated device, whose unencrypted items lie in the page's
 * storage and whose keychain is a map. The cases cover moving old items in, refusals by the
 * keychain, leftovers of an earlier installation, and a list of names that cannot be read.
 */
import { expect, test, vi } from 'vitest';
import { pageStorage } from '../../host/browser/storage';
import { sealedStorage } from './sealedStorage';

const SPACE = 'secrets';

/**
 * Items in `inClear` play the part of those an earlier app version stored unencrypted. The
 * keychain functions are mocks, so that a test can make a single call fail.
 */
function createDevice(inClear: Record<string, string> = {}) {
  const keychain = new Map<string, string>();
  const clear = pageStorage(() => globalThis.localStorage);
  globalThis.localStorage.clear();
  for (const [key, value] of Object.entries(inClear)) void clear.setItem(key, value, SPACE);
  const device = {
    ...clear,
    getKeychainItem: vi.fn(async (key: string) => keychain.get(key)),
    setKeychainItem: vi.fn(async (key: string, value: string) => Boolean(keychain.set(key, value))),
    removeKeychainItem: vi.fn(async (key: string) => keychain.delete(key)),
  };
  return { device, sealed: sealedStorage(() => device) };
}

test('items written at the same time are all kept, and none is stored unencrypted', async () => {
  const { sealed } = createDevice({ token: 'old', name: 'Ann' });
  // Both calls add to the same list of names. Without turns, each could read the list before the
  // other wrote it, and one name would be lost.
  await Promise.all([sealed.setItem('token', 'new', SPACE), sealed.setItem('id', 'seven', SPACE)]);

  expect(await sealed.getAllItems?.(SPACE)).toEqual({ token: 'new', name: 'Ann', id: 'seven' });
  // Only values are searched for, since the names themselves stay readable in the list.
  expect(JSON.stringify(globalThis.localStorage)).not.toMatch(/old|new|Ann|seven/);

  await sealed.removeItem('token', SPACE);
  // The map returns false for an unknown key, but reading it then finds nothing, so the removal
  // still succeeds.
  await sealed.removeItem('unknown', SPACE);
  expect(await sealed.getAllItems?.(SPACE)).toEqual({ name: 'Ann', id: 'seven' });
});

test('when the keychain refuses to store or remove an item, the call fails and the item is kept', async () => {
  const { device, sealed } = createDevice({ token: 'old' });
  // The refusal hits the move of the old item. Its unencrypted copy is deleted only after sealing,
  // so the next call can repeat the move and read 'old'.
  device.setKeychainItem.mockResolvedValueOnce(false);
  await expect(sealed.getItem('token', SPACE)).rejects.toThrow();
  expect(await sealed.getItem('token', SPACE)).toBe('old');

  device.removeKeychainItem.mockResolvedValueOnce(false);
  await expect(sealed.removeItem('token', SPACE)).rejects.toThrow();
});

test('an item that an earlier installation left in the keychain is ignored until it is written again', async () => {
  const { device, sealed } = createDevice();
  // Written straight to the keychain, so neither name gets into the list.
  await device.setKeychainItem('token', 'former');
  await device.setKeychainItem('name', 'former');
  expect(await sealed.getItem('token', SPACE)).toBeNull();

  // A refused write must not list the name, or the value 'former' would pass for the app's own.
  device.setKeychainItem.mockResolvedValueOnce(false);
  await expect(sealed.setItem('token', 'own', SPACE)).rejects.toThrow();
  expect(await sealed.getItem('token', SPACE)).toBeNull();

  await sealed.setItem('token', 'own', SPACE);
  // 'name' is still in the keychain but was never listed, so it does not appear.
  expect(await sealed.getAllItems?.(SPACE)).toEqual({ token: 'own' });
});

test('when the list of item names cannot be read, reading and writing fail and no item is lost', async () => {
  const { device, sealed } = createDevice();
  await sealed.setItem('token', 'own', SPACE);
  const getItem = vi.spyOn(device, 'getItem').mockRejectedValue(new Error('locked'));
  await expect(sealed.getItem('token', SPACE)).rejects.toThrow();
  // If the failed read counted as an empty list, this write would store a list with 'name' alone,
  // and 'token' would be ignored from then on.
  await expect(sealed.setItem('name', 'Ann', SPACE)).rejects.toThrow();
  getItem.mockResolvedValueOnce('["tok');
  await expect(sealed.getItem('token', SPACE)).rejects.toThrow();
  getItem.mockRestore();
  expect(await sealed.getItem('token', SPACE)).toBe('own');
});
