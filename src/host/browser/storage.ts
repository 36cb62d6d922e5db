/*
 * Keeps text items by namespace and key, either in a storage area of the browser or in memory.
 * `pageStorage` joins the namespace and the key into one name, while `sessionStorage` holds a map
 * for each namespace. `readKept` stands apart: it reads by the bare key, and turns a refusal into
 * null and a warning.
 */
import { once } from 'es-toolkit';
import type { HostStorage } from '../contract';

/** Reads an item of `localStorage`. Returns null in browsers that refuse to store anything. */
export function readKept(key: string): string | null {
  try {
    // Access to `localStorage` itself can throw, so it has to happen inside the `try`.
    return globalThis.localStorage.getItem(key);
  } catch (error) {
    warnOfRefusal(error);
    return null;
  }
}

/**
 * Only the first refusal is logged. Later calls do nothing, even with a different error.
 */
export const warnOfRefusal = once((error: unknown) =>
  console.warn('This browser stores nothing for the app', error),
);

/** Stores items in a storage area of the browser. The namespace is encoded, so it ends at the first slash. */
export function pageStorage(area: () => Storage): HostStorage {
  // Namespace "a/b" with key "c" gives "a%2Fb/c", which cannot collide with namespace "a" and key
  // "b/c", stored as "a/b/c".
  const prefix = (namespace: string) => `${encodeURIComponent(namespace)}/`;

  return {
    // The area is fetched inside the async function, so an error from it rejects the promise
    // instead of reaching the caller directly.
    getItem: async (key, namespace) => area().getItem(prefix(namespace) + key),
    setItem: async (key, value, namespace) => area().setItem(prefix(namespace) + key, value),
    removeItem: async (key, namespace) => area().removeItem(prefix(namespace) + key),
    getAllItems: async (namespace) => {
      const start = prefix(namespace);
      const items = Object.entries(area()).filter(([key]) => key.startsWith(start));
      return Object.fromEntries(items.map(([key, value]) => [key.slice(start.length), value]));
    },
    watchOtherTabs: (key, namespace, listener) =>
      globalThis.addEventListener('storage', (change) => {
        // Browsers send this event to the other pages that share the storage, not to the page that
        // made the change.
        if (change.key === prefix(namespace) + key) listener();
      }),
  };
}

/** Keeps items in memory, until the page closes. */
export function sessionStorage(
  given: Readonly<Record<string, Readonly<Record<string, unknown>>>>,
): HostStorage {
  const namespaces = new Map(
    Object.entries(given).map(([namespace, items]) => [
      namespace,
      new Map(Object.entries(items).map(([key, value]) => [key, textOf(value)])),
    ]),
  );
  const itemsOf = (namespace: string) => {
    // Even a read creates the map of an unknown namespace.
    const items = namespaces.get(namespace) ?? new Map<string, string>();
    namespaces.set(namespace, items);
    return items;
  };
  return {
    getItem: async (key, namespace) => itemsOf(namespace).get(key),
    setItem: async (key, value, namespace) => itemsOf(namespace).set(key, value),
    removeItem: async (key, namespace) => itemsOf(namespace).delete(key),
    getAllItems: async (namespace) => Object.fromEntries(itemsOf(namespace)),
  };
}

/**
 * Text stays as it is, without added quotes. Other values become JSON: `{ a: 1 }` is kept as
 * '{"a":1}'.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
