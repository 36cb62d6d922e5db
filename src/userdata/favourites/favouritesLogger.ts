/*
 * Creates the logger subsystem through which the favourites code writes its messages.
 */
import { pluginsLogger } from '../../core/utils/logger';

export const favouritesLogger = pluginsLogger.addSubsystem('plugins/local-storage-favourites-action');
favouritesLogger.category = 'general';
