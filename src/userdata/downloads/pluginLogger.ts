import { pluginsLogger } from '../../core/utils/logger';
import { OFFLINE_CONTENT } from './manifest';

export const pluginLogger = pluginsLogger.addSubsystem(OFFLINE_CONTENT);
