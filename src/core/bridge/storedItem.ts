import { localStorage, type Storage, sessionStorage } from './storage';

/** Functions that read, save and remove one item of the storage. */
const itemOf = (storage: Storage) => (key: string, namespace: string) => ({
  get: () => storage.getItem(key, namespace),
  save: (value: unknown) => storage.setItem(key, value, namespace),
  remove: () => storage.removeItem(key, namespace),
});

export const localStorageModule = itemOf(localStorage);
export const sessionStorageModule = itemOf(sessionStorage);
