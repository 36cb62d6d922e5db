import { isPlainObject, mapValues, omitBy, pickBy } from 'es-toolkit';

/** Gives a value back in the shape that is expected of it, or nothing when it has another. */
export type Shape = (value: unknown) => unknown;
type Members = Readonly<Record<string, unknown>>;

export const text: Shape = (value) => (typeof value === 'string' ? value : undefined);

/** Some publishers write ids as numbers. */
export const id: Shape = (value) => (typeof value === 'number' ? String(value) : text(value) || undefined);

/**
 * A record without the members that have another shape than theirs; those without one travel along. It counts for
 * nothing when it lacks a needed member.
 */
export const record =
  (shapes: Readonly<Record<string, Shape>> = {}, needed: readonly string[] = []): Shape =>
  (value) => {
    if (!isPlainObject(value)) return undefined;
    const shaped = mapValues(value as Members, (member, key) =>
      Object.hasOwn(shapes, key) ? shapes[key]?.(member) : member,
    );
    const whole = omitBy(shaped, (member, key) => member === undefined && Object.hasOwn(shapes, key));
    return needed.every((key) => key in whole) ? whole : undefined;
  };

/** A list without the items that have another shape. */
export const listOf =
  (item: Shape): Shape =>
  (value) =>
    Array.isArray(value) ? value.map(item).filter((shaped) => shaped !== undefined) : undefined;

/** A record of like members, without those that have another shape. */
export const mapOf =
  (member: Shape): Shape =>
  (value) =>
    isPlainObject(value)
      ? pickBy(mapValues(value as Members, member), (shaped) => shaped !== undefined)
      : undefined;
