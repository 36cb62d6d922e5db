import { isPlainObject } from 'es-toolkit';
import { isEmptyOrNil } from '../../core/utils/empty';

/** The data that a login page posts after the user has logged in, and that the refresh address returns. */
export interface LoginResponse {
  readonly status?: unknown;
  readonly access_token?: string;
  readonly id_token?: string;
  readonly refresh_token?: string;
  readonly refresh_url?: string;
  /** For how many seconds the access token is valid. */
  readonly expires_in?: number;
  readonly name?: string;
  readonly last_name?: string;
  readonly extensions?: {
    /** Further items to store on the device: namespace -> key -> value. */
    readonly storage_keys?: Readonly<Record<string, Readonly<Record<string, unknown>> | null>>;
  };
}

const TOKENS = ['access_token', 'id_token', 'refresh_token'] as const;

/** Whether the value holds tokens or items to store. Some login services send their tokens only as items. */
export const isLoginResponse = (value: unknown): value is LoginResponse =>
  isPlainObject(value) &&
  (TOKENS.some((name) => typeof value[name] === 'string' && value[name] !== '') || hasItemsToStore(value));

function hasItemsToStore({ extensions }: LoginResponse): boolean {
  const namespaces = extensions?.storage_keys;
  return (
    isPlainObject(namespaces) &&
    Object.values(namespaces).some(
      (items) => isPlainObject(items) && Object.values(items).some((item) => !isEmptyOrNil(item)),
    )
  );
}
