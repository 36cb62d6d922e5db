import { omit } from 'es-toolkit';
import { readSwitch } from '../theme/configurationValues';

/** Returns a published value, converted if needed, or undefined if the value has a wrong type. */
export type Shape = (value: unknown) => unknown;
type Members = Readonly<Record<string, unknown>>;

export const text: Shape = (value) => (typeof value === 'string' ? value : undefined);

/** A number, or its text, that is not negative. The empty text is accepted too, and sets no limit. */
export const count: Shape = (value) =>
  (typeof value === 'number' || typeof value === 'string') && Number(value) >= 0 ? value : undefined;

/** A switch. Every value that JavaScript treats as true becomes true, except the text "false". */
export const toggle: Shape = (value) => {
  const read = readSwitch(value);
  return read ? true : read;
};

/** A text that users see. Numbers are converted to text. */
export const words: Shape = (value) => (typeof value === 'number' ? String(value) : text(value));

/** An id. Some publishers write ids as numbers. */
export const id: Shape = (value) => words(value) || undefined;

/**
 * An object whose members have the given shapes. Members of a wrong type are left out, and unknown members
 * are kept. An object without a `needed` member is refused. Valid objects are not copied, because documents
 * are large.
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

/** A list. Items of a wrong type are left out. */
export const listOf =
  (item: Shape): Shape =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const shaped = value.map((one) => item(one));
    return shaped.every((one, index) => one === value[index] && one !== undefined)
      ? value
      : shaped.filter((one) => one !== undefined);
  };

/** An object whose members all have the same shape. Members of a wrong type are left out. */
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
