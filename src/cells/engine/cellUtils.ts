import { isPlainObject, upperFirst } from 'es-toolkit';
import type { Section } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { TELEVISION_CANVAS } from '../../core/utils/dimensions';
import { isEmptyOrNil } from '../../core/utils/empty';
import { getAt } from '../../core/utils/getAt';
import { utilsLogger } from '../../core/utils/logger';

const cellUtilsLogger = utilsLogger.addSubsystem('cellUtils');

const DEFAULT_RATIO = '16x9';
const DEFAULT_CELL_HEIGHT = 216;

export const ifEmptyUseFallback = <T, F>(value: T, fallback: F): NonNullable<T> | F =>
  isEmptyOrNil(value) ? fallback : (value as NonNullable<T>);

/** Splits a data key such as "author.name" into a path into the entry. "other" means the custom key. */
export function getKeyForLabel(dataKey: unknown, customKey?: unknown): string[] {
  const key = dataKey === 'other' ? customKey : dataKey;
  if (typeof key === 'string') return key.split('.');

  const error = new TypeError(`A data key must be text, not ${typeof key}`);
  cellUtilsLogger.warning({
    message: error.message,
    data: { error, data_key: dataKey, custom_key: customKey },
  });
  return [];
}

/**
 * Reads the entry's value under the data key. Without a value it returns the first part of the key, so a key
 * can also be a fixed text such as "Watch now".
 */
export function getLabel(dataKey: unknown, customKey?: unknown): (entry: PipesEntry) => unknown {
  return (entry) => {
    const path = getKeyForLabel(dataKey, customKey);
    if (path.length === 0) return '';
    const value = getAt(entry, path);
    return value === null || value === undefined || Number.isNaN(value) ? path[0] : value;
  };
}

export function textTransform<T>(transform: string | null | undefined, text: T): T | string {
  if (typeof text !== 'string' || text === '') return text;
  switch (transform) {
    case 'uppercase':
      return text.toUpperCase();
    case 'lowercase':
      return text.toLowerCase();
    case 'capitalize':
      return capitalizeWords(text);
    default:
      return text;
  }
}

/** Reads the label that an action plugin gives for an entry: one text, or several texts by name. */
export function labelNamed(name: string, label: unknown): string {
  if (typeof label === 'string') return label;
  return (label as Readonly<Record<string, string>> | undefined)?.[name] ?? '';
}

/** Returns width divided by height for a ratio such as 16x9, 4:3 or 1.5. "other" means the custom ratio. */
export function getAspectRatio(ratio?: unknown, customRatio: unknown = DEFAULT_RATIO): number {
  const chosen = (ratio === 'other' ? customRatio : ratio) || DEFAULT_RATIO;
  if (typeof chosen === 'number' && chosen > 0 && Number.isFinite(chosen)) return chosen;
  const [width, height] = String(chosen).replace(':', 'x').toLowerCase().split('x').map(Number);
  const value = Number(width) / Number(height);
  return Number.isFinite(value) && value > 0 ? value : 16 / 9;
}

/** Components have different keys for their cell width: the first key that contains "cell_width" is used. */
export function getCellWidth(styles: Section): number {
  const key = Object.keys(styles).find((name) => name.includes('cell_width'));
  return (key && Number(styles[key])) || TELEVISION_CANVAS.width;
}

export const getHeight = (width: number | null | undefined, aspectRatio: number): number =>
  Number(width) / aspectRatio || DEFAULT_CELL_HEIGHT;

/** Formats a duration as "02:05", or as "01:02:05" when it is one hour or longer. */
export function getDurationInMinutes(seconds?: unknown): string {
  const whole = Math.floor(Number(seconds ?? 0)) || 0;
  const minutes = Math.floor(whole / 60);
  const hours = Math.floor(minutes / 60);
  const parts = hours < 1 ? [minutes, whole % 60] : [hours, minutes % 60, whole % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}

type Sections = Readonly<Record<string, unknown>>;

/** Copies the values of renamed keys to their new names, unless the new name has a value already. */
export function updatePluginConfigurationIfNeeded(manifest: Sections): (configuration: Sections) => Sections;
export function updatePluginConfigurationIfNeeded(manifest: Sections, configuration: Sections): Sections;
export function updatePluginConfigurationIfNeeded(manifest: Sections, configuration?: Sections) {
  const update = (sections: Sections): Sections =>
    Object.fromEntries(
      Object.entries(sections).map(([name, section]) => [
        name,
        addUpdatedKeys((manifest[name] as ManifestSection | undefined)?.updated_keys, section),
      ]),
    );
  return configuration ? update(configuration) : update;
}

/**
 * Returns the badge of an entry that is unlocked (`true`: free or bought) or locked. An entry without a value
 * under the data key has no badge.
 */
export const getLockBadge =
  (readValue: (key: string) => unknown) =>
  (entry: PipesEntry, dataKey: unknown): unknown => {
    const unlocked = typeof dataKey === 'string' ? getAt(entry, dataKey) : undefined;
    if (unlocked === null || unlocked === undefined) return undefined;
    return readValue(String(unlocked) === 'true' ? 'unlocked_badge' : 'locked_badge');
  };

interface ManifestSection {
  readonly updated_keys?: Readonly<Record<string, string>>;
}

function addUpdatedKeys(updatedKeys: ManifestSection['updated_keys'] = {}, section: unknown): unknown {
  if (!isPlainObject(section)) return section;
  const values = section as Section;
  const added = Object.entries(updatedKeys)
    .filter(([oldKey, newKey]) => oldKey in values && !(newKey in values))
    .map(([oldKey, newKey]) => [newKey, values[oldKey]]);
  return { ...values, ...Object.fromEntries(added) };
}

function capitalizeWords(text: string): string {
  const words = text.trim().split(' ');
  return words.length > 1 ? words.map(upperFirst).join(' ') : upperFirst(text);
}
