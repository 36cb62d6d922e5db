import type { HostStorage, Unsubscribe } from '../../host/contract';
import { host } from '../../host/host';
import { parseJsonIfNeeded, stringifyIfNeeded } from '../utils/json';
import { readItems } from './readItems';
import { sealedStorage } from './sealedStorage';

export const DEFAULT_NAMESPACE = 'lumeno';
/** The namespace in which the host stores its data about the device, the account and the session. */
export const SESSION_NAMESPACE = 'tessaline.v2';

export interface StorageChange {
  readonly key: string;
  readonly namespace: string;
  readonly value: unknown;
}
type StorageListener = (change: StorageChange) => void;

/** A key-value store of the host. Values other than text are stored as JSON, and keep their type. */
export class Storage {
  private readonly listeners = new Map<string, Set<StorageListener>>();

  constructor(
    protected readonly name: string,
    /** A function, because the host may set its storage module after this object is created. */
    private readonly module: (namespace: string) => HostStorage,
  ) {}

  getItem = async (key: string, namespace = DEFAULT_NAMESPACE): Promise<unknown> => {
    const stored = await this.attempt('get', key, namespace, () =>
      this.module(namespace).getItem(key, namespace),
    );
    return stored === null || stored === undefined ? undefined : readStored(stored);
  };

  setItem = async (key: string, value: unknown, namespace = DEFAULT_NAMESPACE): Promise<void> => {
    await this.attempt('set', key, namespace, () =>
      this.module(namespace).setItem(key, writeStored(value), namespace),
    );
    this.announce({ key, namespace, value });
  };

  removeItem = async (key: string, namespace = DEFAULT_NAMESPACE): Promise<void> => {
    await this.attempt('remove', key, namespace, () => this.module(namespace).removeItem(key, namespace));
    this.announce({ key, namespace, value: undefined });
  };

  getAllItems = async (namespace = DEFAULT_NAMESPACE): Promise<Record<string, unknown>> => {
    const items = await this.attempt('get all', '', namespace, () =>
      readItems(this.module(namespace), namespace),
    );
    return Object.fromEntries(Object.entries(items).map(([key, value]) => [key, readStored(value)]));
  };

  addListener = (
    { key, namespace = DEFAULT_NAMESPACE }: { key: string; namespace?: string },
    listener: StorageListener,
  ): Unsubscribe => {
    const address = addressOf(key, namespace);
    const listeners = this.listeners.get(address) ?? new Set();
    this.listeners.set(address, listeners.add(listener));
    return () => void listeners.delete(listener);
  };

  /** Runs an operation of the host. Errors name the store, the operation and the key, but never the value. */
  protected async attempt<T>(
    operation: string,
    key: string,
    namespace: string,
    run: () => Promise<T>,
  ): Promise<T> {
    try {
      return await run();
    } catch (cause) {
      throw new Error(`${this.name}: could not ${operation} "${key}" in "${namespace}"`, { cause });
    }
  }

  private announce(change: StorageChange): void {
    for (const listener of this.listeners.get(addressOf(change.key, change.namespace)) ?? [])
      listener(change);
  }
}

class LocalStorage extends Storage {
  getKeychainItem = async (key: string, namespace = DEFAULT_NAMESPACE): Promise<unknown> =>
    parseJsonIfNeeded(
      await this.attempt('get keychain item', key, namespace, () =>
        host.LocalStorage.getKeychainItem(key, namespace),
      ),
    );

  setKeychainItem = (key: string, value: unknown, namespace = DEFAULT_NAMESPACE): Promise<boolean> =>
    this.attempt('set keychain item', key, namespace, async () =>
      Boolean(await host.LocalStorage.setKeychainItem(key, stringifyIfNeeded(value), namespace)),
    );

  removeKeychainItem = (key: string, namespace = DEFAULT_NAMESPACE): Promise<boolean> =>
    this.attempt('remove keychain item', key, namespace, async () =>
      Boolean(await host.LocalStorage.removeKeychainItem(key, namespace)),
    );
}

/** The login's items, such as its token. They are kept in the keychain. */
const SEALED_NAMESPACE = 'lumeno-login-flow';
const sealed = sealedStorage(() => host.LocalStorage);

export const localStorage = new LocalStorage('LocalStorage', (namespace) =>
  namespace === SEALED_NAMESPACE ? sealed : host.LocalStorage,
);
export const sessionStorage = new Storage('SessionStorage', () => host.SessionStorage);

/** Reads the item from the session storage, or from the local storage if the session has no such item. */
export async function getItemFromStorage(key: string, namespace?: string): Promise<unknown> {
  return (await sessionStorage.getItem(key, namespace)) ?? (await localStorage.getItem(key, namespace));
}

const addressOf = (key: string, namespace: string) => JSON.stringify([namespace, key]);

/** Puts a text in quotes if it would otherwise be read back as another type, such as "12" or "true". */
function writeStored(value: unknown): string {
  if (typeof value !== 'string') return JSON.stringify(value) ?? 'null';
  return readStored(value) === value ? value : JSON.stringify(value);
}

/** The host stores plain texts too. "1.10" is a version and a very long number is an id: both stay texts. */
function readStored(stored: unknown): unknown {
  const value = parseJsonIfNeeded(stored);
  return typeof value === 'number' && String(value) !== stored ? stored : value;
}
