import type { ManifestItems, Settings } from '../manifest/types';
import { populateConfigurationValues } from './configurationValues';

/** A theme plugin's module: its values are the configuration's, filled up from the fields. */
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
