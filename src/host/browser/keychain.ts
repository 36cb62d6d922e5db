/*
 * Keeps each secret as an AES-GCM ciphertext in IndexedDB, filed under its namespace and key. One
 * cipher key, made on first use and kept in a second store of the same database, seals all items;
 * if it is lost, they can't be decrypted. Each access opens its own connection through `run` and
 * closes it afterwards.
 */
import type { HostKeychain } from '../contract';

const DATABASE = 'keychain';
const ITEMS = 'items';
const KEYS = 'keys';
const CIPHER = 'AES-GCM';
const INITIAL_VECTOR_BYTES = 12;

interface SealedItem {
  readonly vector: Uint8Array<ArrayBuffer>;
  readonly content: ArrayBuffer;
}

/** Stores secrets encrypted in the browser's database. Scripts can use the encryption key but not read it. */
export const keychain: HostKeychain = {
  async getKeychainItem(key, namespace) {
    const sealed = await run<SealedItem | undefined>(ITEMS, 'readonly', (items) =>
      items.get([namespace, key]),
    );
    // A missing item gives null, whereas one that fails to decrypt rejects.
    if (!sealed) return null;
    const algorithm = { name: CIPHER, iv: sealed.vector };
    return new TextDecoder().decode(
      await crypto.subtle.decrypt(algorithm, await cipherKey(), sealed.content),
    );
  },

  async setKeychainItem(key, value, namespace) {
    // AES-GCM loses its protection if a vector repeats under the same key, so each write draws a
    // new one. It is stored beside the content because decryption needs it.
    const vector = crypto.getRandomValues(new Uint8Array(INITIAL_VECTOR_BYTES));
    const algorithm = { name: CIPHER, iv: vector };
    const content = await crypto.subtle.encrypt(
      algorithm,
      await cipherKey(),
      new TextEncoder().encode(value),
    );
    await run(ITEMS, 'readwrite', (items) => items.put({ vector, content }, [namespace, key]));
    return true;
  },

  async removeKeychainItem(key, namespace) {
    await run(ITEMS, 'readwrite', (items) => items.delete([namespace, key]));
    return true;
  },
};

/** Two pages may create a key at the same time. Only the first key is stored, and both pages then read it. */
async function cipherKey(): Promise<CryptoKey> {
  const known = await readKey();
  if (known) return known;

  const made = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
  // `add` fails if a key exists, where `put` would replace it and make items sealed with the old
  // key unreadable. The failure is ignored because the next line reads the stored key.
  await run(KEYS, 'readwrite', (keys) => keys.add(made, CIPHER)).catch(() => undefined);
  return (await readKey()) ?? made;
}

const readKey = () => run<CryptoKey | undefined>(KEYS, 'readonly', (keys) => keys.get(CIPHER));

/**
 * `operation` must make its request synchronously, since an idle transaction commits itself.
 * Callers therefore finish encrypting before they call this.
 */
async function run<T>(
  store: string,
  mode: IDBTransactionMode,
  operation: (store: IDBObjectStore) => IDBRequest,
): Promise<T> {
  const database = await open();
  try {
    return await settled<T>(operation(database.transaction(store, mode).objectStore(store)));
  } finally {
    database.close();
  }
}

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  // Runs only when the browser has no database of this version yet, so a new store also needs a
  // higher version number.
  request.onupgradeneeded = () => {
    request.result.createObjectStore(ITEMS);
    request.result.createObjectStore(KEYS);
  };
  return settled(request);
}

const settled = <T>(request: IDBRequest): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result as T);
    request.onerror = () => reject(request.error);
  });
