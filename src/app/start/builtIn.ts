import type { BuiltInConfiguration } from '../../core/types/configuration';
import { isTV } from '../../core/utils/platform';

/** Loads the code of the built-in configuration. Most starts use a published one and never need it. */
export const loadBuiltIn = async (): Promise<BuiltInConfiguration> =>
  isTV()
    ? (await import('../../config/television/configuration')).televisionConfiguration
    : (await import('../../config/builtInConfiguration')).builtInConfiguration;
