import type { Rivers } from '../../core/store/types';
import type { RiverRecord } from '../../core/types/configuration';
import type { LoginModel } from './loginModel';

/**
 * Finds the login screen for a stored login, by the configured screen id if there is one. A logout looks for
 * the screen of the login's provider instead of that id.
 */
export function screenFromRivers(
  { rivers, loginDataModel }: { rivers: Rivers; loginDataModel: LoginModel | null | undefined },
  isLogout = false,
): RiverRecord | undefined {
  if (!loginDataModel) return undefined;
  const { oauthProvider } = loginDataModel;
  const { namespace, screenId } = loginDataModel.keysModel;
  const isWanted = ({ id, data }: RiverRecord) =>
    isLogout && oauthProvider
      ? (data as { auth_provider?: string } | undefined)?.auth_provider === oauthProvider
      : id === screenId;

  return Object.values(rivers).find(
    (river) => river.plugin_type === 'login' && river.type === namespace && (!screenId || isWanted(river)),
  );
}
