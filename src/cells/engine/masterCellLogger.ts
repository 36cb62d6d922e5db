/*
 * Gives the cell engine one shared logger for its warnings.
 */
import { componentsLogger } from '../../core/utils/logger';

export const masterCellLogger = componentsLogger.addSubsystem('MasterCell');
