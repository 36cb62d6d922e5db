import { generateManifest } from '../../core/plugins/lookup';
import { populateConfigurationValues } from '../../core/theme/configurationValues';
import type { CellStyle } from '../../core/types/configuration';
import { VERSION } from '../versions';
import { infoCellManifest } from './manifest';

const { styles, assets } = generateManifest({ manifestConfig: infoCellManifest, version: VERSION });
const complete = populateConfigurationValues([...styles.fields, ...assets.fields]);

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

// biome-ignore lint/suspicious/noExplicitAny: the type of a value depends on its key
export type ReadValue = (key: string) => any;

/**
 * Returns a function that reads a cell style's settings. Missing settings have the manifest's default value,
 * and numbers written as text become numbers.
 */
export function readCellStyle({ configuration }: Pick<CellStyle, 'configuration'> = {}): ReadValue {
  const values: Readonly<Record<string, unknown>> = complete({
    ...configuration?.styles,
    ...configuration?.assets,
  });
  return (key) => normalise(values[key]);
}

function normalise(value: unknown): unknown {
  if (typeof value !== 'string' || value === '') return value;
  const text = value.trim();
  return text === '' || DECIMAL.test(text) ? Number(text) : value;
}
