import { coreLogger } from '../core/utils/logger';

export const vettoPipesLogger = coreLogger.addSubsystem('vetto-pipes');
export const vettoPipesClientLogger = coreLogger.addSubsystem('vetto-pipes-client');

/** What a log may tell of a record whose values may hold tokens. */
export const namesOf = (record: object | null | undefined): readonly string[] => Object.keys(record ?? {});
