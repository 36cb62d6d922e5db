/*
 * Gives the messages of this screen their own subsystem in the plugins' log.
 */
import { pluginsLogger } from '../../../core/utils/logger';

export const webViewLogger = pluginsLogger.addSubsystem('WebviewScreen');
