import { coreLogger } from '../core/utils/logger';

export const vettoPipesLogger = coreLogger.addSubsystem('vetto-pipes');
export const vettoPipesClientLogger = coreLogger.addSubsystem('vetto-pipes-client');

/** The keys of a record, for logging. The values are left out because they may be tokens. */
export const namesOf = (record: object | null | undefined): readonly string[] => Object.keys(record ?? {});
