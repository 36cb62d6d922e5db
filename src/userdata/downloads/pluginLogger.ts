/*
 * Gives the downloads code a logger under the plugin's identifier.
 */
import { pluginsLogger } from '../../core/utils/logger';
import { OFFLINE_CONTENT } from './identifier';

export const pluginLogger = pluginsLogger.addSubsystem(OFFLINE_CONTENT);
