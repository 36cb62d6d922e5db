import { expect, test, vi } from 'vitest';
import { pageStorage } from '../../host/browser/storage';
import { sealedStorage } from './sealedStorage';

const SPACE = 'secrets';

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

test('nothing written at once is lost, and nothing lies in clear', async () => {
  const { sealed } = createDevice({ token: 'old', name: 'Ann' });
  await Promise.all([sealed.setItem('token', 'new', SPACE), sealed.setItem('id', 'seven', SPACE)]);

  expect(await sealed.getAllItems?.(SPACE)).toEqual({ token: 'new', name: 'Ann', id: 'seven' });
  expect(JSON.stringify(globalThis.localStorage)).not.toMatch(/old|new|Ann|seven/);

  await sealed.removeItem('token', SPACE);
  await sealed.removeItem('unknown', SPACE);
  expect(await sealed.getAllItems?.(SPACE)).toEqual({ name: 'Ann', id: 'seven' });
});

test('what the keychain refuses stays where it is, and is moved the next time', async () => {
  const { device, sealed } = createDevice({ token: 'old' });
  device.setKeychainItem.mockResolvedValueOnce(false);
  await expect(sealed.getItem('token', SPACE)).rejects.toThrow();
  expect(await sealed.getItem('token', SPACE)).toBe('old');

  device.removeKeychainItem.mockResolvedValueOnce(false);
  await expect(sealed.removeItem('token', SPACE)).rejects.toThrow();
});

test('what an earlier installation left in the keychain does not count, until it is written anew', async () => {
  const { device, sealed } = createDevice();
  await device.setKeychainItem('token', 'former');
  await device.setKeychainItem('name', 'former');
  expect(await sealed.getItem('token', SPACE)).toBeNull();

  device.setKeychainItem.mockResolvedValueOnce(false);
  await expect(sealed.setItem('token', 'own', SPACE)).rejects.toThrow();
  expect(await sealed.getItem('token', SPACE)).toBeNull();

  await sealed.setItem('token', 'own', SPACE);
  expect(await sealed.getAllItems?.(SPACE)).toEqual({ token: 'own' });
});

test('a list of names that cannot be read is no empty one', async () => {
  const { device, sealed } = createDevice();
  await sealed.setItem('token', 'own', SPACE);
  const getItem = vi.spyOn(device, 'getItem').mockRejectedValue(new Error('locked'));
  await expect(sealed.getItem('token', SPACE)).rejects.toThrow();
  await expect(sealed.setItem('name', 'Ann', SPACE)).rejects.toThrow();
  getItem.mockResolvedValueOnce('["tok');
  await expect(sealed.getItem('token', SPACE)).rejects.toThrow();
  getItem.mockRestore();
  expect(await sealed.getItem('token', SPACE)).toBe('own');
});
