import {
  isTokenExpired,
  unixTimestampFromNowAppendingTimestamp,
} from '../../core/utils/frameworks/tokenExpiry';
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
import { NO_TOKENS, refresh } from './refresh';

interface RefreshData {
  readonly refreshToken: string;
  readonly refreshDateUnixTimestamp: number;
}

/** Failures that say nothing about the login itself. */
const KEEPING_THE_LOGIN = ['Network Error', NO_TOKENS];

/** Whoever needs fresh tokens while they are on their way waits for the same ones. */
let renewal: Promise<true> | undefined;

/** The login that the device keeps. Every operation reads it afresh. */
export class LoginFlowDataModel {
  constructor(
    private readonly configuration: Readonly<Record<string, unknown>> | null | undefined,
    private readonly login_endpoint: string | null = null,
  ) {}

  loginEndpoint = (): string | null => this.login_endpoint;

  isDebugEnabled = (): boolean => this.configuration?.enable_debug === 'on';

  /** One write after another. What the response doesn't tell stays as it was. */
  saveResponse = async (response: LoginResponse | null | undefined): Promise<void> => {
    if (!response) return;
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
      for (const [key, value] of Object.entries(items)) await saveToLocalStorage(key, value, namespace);
    }
    if (name) await nameModule.save(name);
    if (last_name) await lastNameModule.save(last_name);
  };

  getRefreshData = async (): Promise<RefreshData | null> => {
    const data = (await resoponseDataStorageModule.get()) as LoginResponse | null | undefined;
    const refreshDateUnixTimestamp = (await refreshDateStorageModule.get()) as number | undefined;
    const refreshToken = data?.refresh_token;
    return refreshToken && refreshDateUnixTimestamp ? { refreshToken, refreshDateUnixTimestamp } : null;
  };

  /** Whether the user is logged in, with fresh tokens where they were due. */
  refreshToken = async (): Promise<boolean> => {
    if (renewal !== undefined) return renewal;
    const refreshData = await this.orLogOut(this.getRefreshData);
    if (!refreshData) {
      log_info('refreshToken: No data to refresh');
      return false;
    }

    const { refreshToken, refreshDateUnixTimestamp } = refreshData;
    const isForced = this.configuration?.force_to_refresh === true;
    if (!isForced && !isTokenExpired(refreshDateUnixTimestamp)) return true;

    renewal ??= this.orLogOut(async () => {
      if (isForced) log_info('refreshToken: Token forced to refresh');
      else log_info('refreshToken: Token expired, trying to refresh', { refreshDateUnixTimestamp });
      const answer = await refresh(await refreshURLModule.get(), refreshToken);
      await this.saveResponse({ ...answer, refresh_token: answer.refresh_token || refreshToken });
      log_info('refreshToken: Token refreshed');
      return true as const;
    }).finally(() => {
      renewal = undefined;
    });
    return renewal;
  };

  /** Removes what it can, and fails with the first item that stayed. What pages stored elsewhere is left alone. */
  logout = async (): Promise<void> => {
    const failures: unknown[] = [];
    for (const item of LOGIN_ITEMS) await item.remove().catch((error) => failures.push(error));
    dropFeedsWithStoredKeys();
    if (failures.length > 0) throw failures[0];
  };

  private async orLogOut<T>(task: () => Promise<T>): Promise<T> {
    try {
      return await task();
    } catch (error) {
      const report = reportOf(error);
      const keepsLogin = KEEPING_THE_LOGIN.includes(report.message);
      const consequence = keepsLogin ? 'skipping logout' : 'logging out';
      log_error(`refreshToken: error message: ${report.message}, ${consequence}`, { error: report });
      if (!keepsLogin) {
        await this.logout().catch((failure) => log_error('logout: failed', { error: reportOf(failure) }));
      }
      throw error;
    }
  }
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
