import { isEqual, isPlainObject } from 'es-toolkit';
import { getAt } from './getAt';

type Dictionary<T = unknown> = Readonly<Record<string, T>>;

/** Reads a member by a key from outside. Inherited members such as "constructor" are not found. */
export function getOwn<T>(
  record: Dictionary<T> | null | undefined,
  key: string | number | null | undefined,
): T | undefined {
  return record && key != null && Object.hasOwn(record, key) ? record[key] : undefined;
}

/** @public */
export function filterObj<T>(predicate: (key: string, value: T) => boolean, object: Dictionary<T>) {
  return Object.fromEntries(Object.entries(object).filter(([key, value]) => predicate(key, value)));
}

/** If two keys get the same new name, the later value wins. @public */
export function mapKeys<T>(rename: (key: string) => string, object: Dictionary<T>) {
  return Object.fromEntries(Object.entries(object).map(([key, value]) => [rename(key), value]));
}

/** Splits an object in two: the members for which the predicate returns true, and the other members. */
export function partitionByKeys<T>(predicate: (pair: [string, T]) => boolean, object: Dictionary<T>) {
  const entries = Object.entries(object);
  return [
    Object.fromEntries(entries.filter((pair) => predicate(pair))),
    Object.fromEntries(entries.filter((pair) => !predicate(pair))),
  ] as const;
}

export function objFromListWith<T>(toKey: (item: T) => string, list: readonly T[]): Record<string, T> {
  return Object.fromEntries(list.map((item) => [toKey(item), item]));
}

/** @public */
export function rejectItemByPath<T>(path: readonly string[], value: unknown, object: Dictionary<T>): T[] {
  return Object.values(object).filter((item) => !isEqual(getAt(item, path), value));
}

/** Returns [left, right] for every key whose values differ, or a nested result for two objects. @public */
export function objectDiff(left: Dictionary, right: Dictionary): Record<string, unknown> {
  const keys = new Set([...Object.keys(left), ...Object.keys(right)]);
  const differing = [...keys].filter((key) => !isEqual(left[key], right[key]));
  return Object.fromEntries(differing.map((key) => [key, difference(left[key], right[key])]));
}

function difference(left: unknown, right: unknown): unknown {
  return isPlainObject(left) && isPlainObject(right)
    ? objectDiff(left as Dictionary, right as Dictionary)
    : [left, right];
}
