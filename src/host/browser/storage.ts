import type { HostStorage } from '../contract';

/** Items of one of the page's storage areas. The namespace is encoded: its end shows at the first slash. */
export function pageStorage(area: () => Storage): HostStorage {
  const prefix = (namespace: string) => `${encodeURIComponent(namespace)}/`;

  return {
    getItem: async (key, namespace) => area().getItem(prefix(namespace) + key),
    setItem: async (key, value, namespace) => area().setItem(prefix(namespace) + key, value),
    removeItem: async (key, namespace) => area().removeItem(prefix(namespace) + key),
    getAllItems: async (namespace) => {
      const start = prefix(namespace);
      const items = Object.entries(area()).filter(([key]) => key.startsWith(start));
      return Object.fromEntries(items.map(([key, value]) => [key.slice(start.length), value]));
    },
  };
}
