import { omit } from 'es-toolkit';
import { readSwitch } from '../theme/configurationValues';

/** Gives a value back in the shape that is expected of it, or nothing when it has another. */
export type Shape = (value: unknown) => unknown;
type Members = Readonly<Record<string, unknown>>;

export const text: Shape = (value) => (typeof value === 'string' ? value : undefined);

/** How many there may be. The empty text sets no number. */
export const count: Shape = (value) =>
  (typeof value === 'number' || typeof value === 'string') && Number(value) >= 0 ? value : undefined;

/** On or off: as in JavaScript, but the text "false" means off. */
export const toggle: Shape = (value) => {
  const read = readSwitch(value);
  return read ? true : read;
};

/** What is shown to users. A number shows as well. */
export const words: Shape = (value) => (typeof value === 'number' ? String(value) : text(value));

/** Some publishers write ids as numbers. */
export const id: Shape = (value) => words(value) || undefined;

/**
 * A record without the members that have another shape than theirs; those without one travel along. It counts for
 * nothing when it lacks a needed member. Sound values are handed on as they are: documents are large.
 */
export const record = (
  shapes: Readonly<Record<string, Shape>> = {},
  needed: readonly string[] = [],
): Shape => {
  const known = Object.entries(shapes);
  return (value) => {
    if (!isRecord(value)) return undefined;
    const whole = known.reduce((members, [key, shape]) => withShape(members, key, shape), value);
    return needed.every((key) => Object.hasOwn(whole, key)) ? whole : undefined;
  };
};

/** A list without the items that have another shape. */
export const listOf =
  (item: Shape): Shape =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const shaped = value.map((one) => item(one));
    return shaped.every((one, index) => one === value[index] && one !== undefined)
      ? value
      : shaped.filter((one) => one !== undefined);
  };

/** A record of like members, without those that have another shape. */
export const mapOf =
  (member: Shape): Shape =>
  (value) =>
    isRecord(value)
      ? Object.keys(value).reduce((members, key) => withShape(members, key, member), value)
      : undefined;

const isRecord = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function withShape(members: Members, key: string, shape: Shape): Members {
  if (!Object.hasOwn(members, key)) return members;
  const member = shape(members[key]);
  if (member === undefined) return omit(members, [key]);
  return member === members[key] ? members : { ...members, [key]: member };
}
