import { LoginFlowDataModel } from './LoginFlowDataModel';
import { log_error, log_info, reportOf } from './loginLogger';
import { getConfigurations } from './loginStorage';

/** What other plugins may ask of the login. */
export interface LoginProtocol {
  isLoggedIn(): Promise<boolean>;
  /** Fails when tokens were due and didn't come. */
  refresh(): Promise<boolean>;
  /** Returns before the login is gone. */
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
