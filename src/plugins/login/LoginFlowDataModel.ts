import { TimeoutError, withTimeout } from 'es-toolkit';
import { turns } from '../../core/utils/turns';
import { dropFeedsWithStoredKeys } from '../../feeds/dropFeedsWithStoredKeys';
import type { LoginResponse } from './LoginResponse';
import { log_error, log_info, reportOf } from './loginLogger';
import {
  idTokenModule,
  lastNameModule,
  nameModule,
  refreshDateStorageModule,
  refreshURLModule,
  resoponseDataStorageModule,
  saveToLocalStorage,
  tokenStorageModule,
  tokenStoragetokenFallbackModule,
  usernameModule,
} from './loginStorage';
import { NETWORK_ERROR, NO_LOGIN, refresh } from './refresh';
import { isTokenExpired, unixTimestampFromNowAppendingTimestamp } from './tokenExpiry';

interface RefreshData {
  readonly refreshToken: string;
  readonly refreshDateUnixTimestamp: number;
}

/** After these errors the stored login may still be valid, so the user stays logged in. */
const KEEPING_THE_LOGIN = [NETWORK_ERROR, NO_LOGIN];

/** How long a login check waits for new tokens. Tokens that arrive later are still stored. */
const CHECK_TIMEOUT_MS = 10_000;

interface Renewal {
  /** Resolves with whether the user is logged in. */
  readonly answer: Promise<boolean>;
}

/**
 * The request for new tokens that is under way. Many services accept a refresh token only once, so all
 * callers share the request. Undefined again once the login has been replaced or removed.
 */
let renewal: Renewal | undefined;

/** Runs storage operations one after another, so that none reads or removes a login that is half written. */
const inTurn = turns();

/** The login stored on the device. Every operation reads the storage again. */
export class LoginFlowDataModel {
  constructor(
    private readonly configuration: Readonly<Record<string, unknown>> | null | undefined,
    private readonly login_endpoint: string | null = null,
  ) {}

  loginEndpoint = (): string | null => this.login_endpoint;

  isDebugEnabled = (): boolean => this.configuration?.enable_debug === 'on';

  /** Stores the items of the response. Stored items that the response lacks stay as they are. */
  saveResponse = async (response: LoginResponse | null | undefined): Promise<void> => {
    if (!response) return;
    await inTurn(() => {
      renewal = undefined;
      return store(response);
    });
  };

  getRefreshData = (): Promise<RefreshData | null> => inTurn(readRefreshData);

  /** Resolves with whether the user is logged in. Expired tokens are renewed first. */
  refreshToken = async (): Promise<boolean> => {
    const login = await inTurn(this.check).catch((error) => fail(error, this.logout));
    return typeof login === 'boolean' ? login : login.answer;
  };

  /** Removes all items of the login, and rejects if one fails. Items in other namespaces stay. */
  logout = (): Promise<void> => inTurn(removeLogin);

  private check = async (): Promise<boolean | Renewal> => {
    const refreshData = await readRefreshData();
    if (!refreshData) {
      log_info('refreshToken: No data to refresh');
      return false;
    }

    const { refreshToken, refreshDateUnixTimestamp } = refreshData;
    const isForced = this.configuration?.force_to_refresh === true;
    if (!isForced && !isTokenExpired(refreshDateUnixTimestamp)) return true;

    if (isForced) log_info('refreshToken: Token forced to refresh');
    else log_info('refreshToken: Token expired, trying to refresh', { refreshDateUnixTimestamp });
    renewal ??= startRenewal(refreshToken);
    return renewal;
  };
}

function startRenewal(refreshToken: string): Renewal {
  const isCurrent = (): boolean => renewal === own;
  const request = renew(refreshToken, isCurrent).finally(() => {
    if (isCurrent()) renewal = undefined;
  });
  const own: Renewal = { answer: withTimeout(() => request, CHECK_TIMEOUT_MS).catch(orNetworkError) };
  return own;
}

async function renew(refreshToken: string, isCurrent: () => boolean): Promise<boolean> {
  try {
    const answer = await refresh(await refreshURLModule.get(), refreshToken);
    return await inTurn(async () => {
      if (!isCurrent()) {
        log_info('refreshToken: The login has ended meanwhile');
        return (await readRefreshData()) !== null;
      }
      await store({ ...answer, refresh_token: answer.refresh_token || refreshToken });
      log_info('refreshToken: Token refreshed');
      return true;
    });
  } catch (error) {
    return fail(error, () => inTurn(async () => (isCurrent() ? removeLogin() : undefined)));
  }
}

/** Logs the error and throws it again. Also logs the user out, unless the stored login may still be valid. */
async function fail(error: unknown, logout: () => Promise<void>): Promise<never> {
  const report = reportOf(error);
  const keepsLogin = KEEPING_THE_LOGIN.includes(report.message);
  const consequence = keepsLogin ? 'skipping logout' : 'logging out';
  log_error(`refreshToken: error message: ${report.message}, ${consequence}`, { error: report });
  if (!keepsLogin) {
    await logout().catch((failure) => log_error('logout: failed', { error: reportOf(failure) }));
  }
  throw error;
}

function orNetworkError(error: unknown): never {
  if (!(error instanceof TimeoutError)) throw error;
  log_error('refreshToken: no answer yet, skipping logout');
  throw new Error(NETWORK_ERROR);
}

async function readRefreshData(): Promise<RefreshData | null> {
  const data = (await resoponseDataStorageModule.get()) as LoginResponse | null | undefined;
  const refreshDateUnixTimestamp = (await refreshDateStorageModule.get()) as number | undefined;
  const refreshToken = data?.refresh_token;
  return refreshToken && refreshDateUnixTimestamp ? { refreshToken, refreshDateUnixTimestamp } : null;
}

async function store(response: LoginResponse): Promise<void> {
  const { access_token, expires_in, id_token, refresh_url, extensions, name, last_name } = response;

  await resoponseDataStorageModule.save(response);
  if (access_token) {
    await tokenStorageModule.save(access_token);
    await tokenStoragetokenFallbackModule.save(access_token);
  }
  if (expires_in) await refreshDateStorageModule.save(unixTimestampFromNowAppendingTimestamp(expires_in));
  if (id_token) await idTokenModule.save(id_token);
  if (refresh_url) await refreshURLModule.save(refresh_url);
  for (const [namespace, items] of Object.entries(extensions?.storage_keys ?? {})) {
    for (const [key, value] of Object.entries(items ?? {})) await saveToLocalStorage(key, value, namespace);
  }
  if (name) await nameModule.save(name);
  if (last_name) await lastNameModule.save(last_name);
}

async function removeLogin(): Promise<void> {
  renewal = undefined;
  const failures: unknown[] = [];
  for (const item of LOGIN_ITEMS) await item.remove().catch((error) => failures.push(error));
  dropFeedsWithStoredKeys();
  if (failures.length > 0) throw failures[0];
}

const LOGIN_ITEMS = [
  resoponseDataStorageModule,
  refreshDateStorageModule,
  tokenStorageModule,
  tokenStoragetokenFallbackModule,
  idTokenModule,
  refreshURLModule,
  usernameModule,
  nameModule,
  lastNameModule,
];
