/*
 * Registers the share action by pairing its context with the provider that fills it, under the
 * manifest's identifier.
 */
import { exportPlugin } from '../../core/plugins/registry';
import { SHARE_ACTION } from './manifest';
import { ShareContext, ShareContextProvider } from './ShareContext';

const nativeShareAction = {
  actionName: 'native share',
  contextProvider: ShareContextProvider,
  context: ShareContext,
};

export default exportPlugin('Native Share', nativeShareAction, 'general', SHARE_ACTION);
