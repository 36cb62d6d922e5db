/*
 * Exchanges a refresh token for a new login response, and throws in each case where none can be
 * had.
 */
import { http } from '../../core/utils/http';
import { isLoginResponse, type LoginResponse } from './LoginResponse';

export const NETWORK_ERROR = 'Network Error';
export const NO_LOGIN = 'The refresh address answered with neither tokens nor items to store';

/**
 * One minute; a request that takes longer fails without a response.
 */
const TIMEOUT_MS = 60_000;

export async function refresh(refreshEndpoint: unknown, refreshToken: unknown): Promise<LoginResponse> {
  if (!refreshEndpoint || !refreshToken) {
    throw new Error(
      'Can not refresh data, refreshEndpoint and refreshToken could not be empty, check local storage if it is existing',
    );
  }
  const headers = { 'Content-Type': 'application/json' };
  const { data } = await http
    .post(String(refreshEndpoint), { refresh_token: refreshToken }, { headers, timeout: TIMEOUT_MS })
    .catch((error) => {
      // An error with a response passes unchanged, so reportOf can still read its status. Without
      // one, callers get the fixed NETWORK_ERROR message, and the original stays in `cause`.
      throw error.response ? error : new Error(NETWORK_ERROR, { cause: error });
    });
  // A successful status is not enough, since the body may hold no login.
  if (!isLoginResponse(data)) throw new Error(NO_LOGIN);
  return data;
}
