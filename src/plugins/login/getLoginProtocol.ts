import { LoginFlowDataModel } from './LoginFlowDataModel';
import { log_error, log_info, reportOf } from './loginLogger';
import { getConfigurations } from './loginStorage';

/** The functions of the login that other plugins may call. */
export interface LoginProtocol {
  isLoggedIn(): Promise<boolean>;
  /** Renews expired tokens, and rejects if this fails. Resolves with whether the user is logged in. */
  refresh(): Promise<boolean>;
  /** Returns before the stored login has been removed. */
  logout(): void;
  startLoginFlow(): void;
}

export async function getLoginProtocol(): Promise<LoginProtocol | undefined> {
  try {
    const dataModel = new LoginFlowDataModel(await getConfigurations());
    return {
      async isLoggedIn() {
        try {
          return await dataModel.refreshToken();
        } catch (error) {
          const report = reportOf(error);
          log_error(`isLoggedIn: can not refresh token error: ${report.message}`, { error: report });
          return false;
        }
      },
      refresh: dataModel.refreshToken,
      logout() {
        dataModel.logout().catch((error) => log_error('logout: failed', { error: reportOf(error) }));
        log_info('logout: User will logout, not implemented. Skipping, return success');
      },
      startLoginFlow() {
        log_info(
          'startLoginFlow: Can not invoke start login flow, plugin can use only web login. Skipping, return success',
        );
      },
    };
  } catch (error) {
    const report = reportOf(error);
    log_error(`getLoginProtocol: error: ${report.message}`, { error: report });
    return undefined;
  }
}
