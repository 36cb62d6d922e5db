import type { ManifestItems, Settings } from '../manifest/types';
import { populateConfigurationValues } from './configurationValues';

/** Creates the module of a theme plugin. Missing values are replaced by the fields' initial values. */
export const createTheme = <const Items extends ManifestItems>({
  id,
  props,
}: {
  id: string;
  props: Items;
}) => ({
  isTheme: true as const,
  id,
  getProps: (configuration: Readonly<Record<string, unknown>>): Settings<Items> =>
    populateConfigurationValues(props, configuration),
});
