import type { BuiltInConfiguration } from '../../core/types/configuration';
import { isTV } from '../../core/utils/platform';

/** The configuration that the app was built with: most starts find a published one and never need it. */
export const loadBuiltIn = async (): Promise<BuiltInConfiguration> =>
  isTV()
    ? (await import('../../config/television/configuration')).televisionConfiguration
    : (await import('../../config/builtInConfiguration')).builtInConfiguration;
