import { isPlainObject } from 'es-toolkit';
import { isEmptyOrNil } from '../../core/utils/empty';

/** What a login page posts once the user has logged in, and what the refresh address answers. */
export interface LoginResponse {
  readonly status?: unknown;
  readonly access_token?: string;
  readonly id_token?: string;
  readonly refresh_token?: string;
  readonly refresh_url?: string;
  /** Seconds for which the access token holds. */
  readonly expires_in?: number;
  readonly name?: string;
  readonly last_name?: string;
  readonly extensions?: {
    /** Further items for the device to keep: namespace -> key -> value. */
    readonly storage_keys?: Readonly<Record<string, Readonly<Record<string, unknown>>>>;
  };
}

const TOKENS = ['access_token', 'id_token', 'refresh_token'] as const;

export const isLoginResponse = (value: unknown): value is LoginResponse =>
  isPlainObject(value) && TOKENS.some((name) => typeof value[name] === 'string' && value[name] !== '');

/** A login page may hand its tokens over as items to keep, under names of its own. */
export function handsOverItems(value: unknown): value is LoginResponse {
  const namespaces = (value as LoginResponse | null)?.extensions?.storage_keys;
  return (
    isPlainObject(namespaces) &&
    Object.values(namespaces).some(
      (items) => isPlainObject(items) && Object.values(items).some((item) => !isEmptyOrNil(item)),
    )
  );
}
