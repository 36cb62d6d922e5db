import { startCase, upperFirst } from 'es-toolkit';
import type { Section } from '../types/configuration';
import { number, offeredWhile, shownWhile, toggle } from './fields';
import type { ManifestField, Settings } from './types';

type Fields = readonly ManifestField[];

/** The fields of one element: its name stands before their keys. `initials` replace the fields' own initial values. */
export const elementFields = (element: string, fields: Fields, initials: Section = {}): ManifestField[] =>
  fields.map((field) => ({
    ...field,
    key: `${element}_${field.key}`,
    ...(field.key in initials && { initial_value: initials[field.key] }),
  }));

/** The same, for fields whose captions begin with the element's name too. */
export const titledFields = (element: string, fields: Fields): ManifestField[] =>
  elementFields(element, fields).map((field) => ({
    ...field,
    label: `${startCase(element)} ${field.label}`,
  }));

const SIDES = ['top', 'right', 'bottom', 'left'] as const;

/** Four margins or paddings. One initial value serves all, or each has its own, clockwise from the top. */
export const sides = <const Room extends 'margin' | 'padding', const Initial>(
  room: Room,
  initial: Initial | readonly [top: Initial, right: Initial, bottom: Initial, left: Initial],
) =>
  SIDES.map((side, index) =>
    number(
      `${room}_${side}`,
      `${upperFirst(room)} ${side}`,
      (Array.isArray(initial) ? initial[index] : initial) as Initial,
    ),
  );

/** Reads an element's settings, under the keys that its table has. */
export const elementSettings = <const Table extends Fields>(
  settings: Section,
  element: string,
  fields: Table,
): Settings<Table> =>
  Object.fromEntries(fields.map(({ key }) => [key, settings[`${element}_${key}`]])) as Settings<Table>;

export const enable = (element: string, isOn: boolean): ManifestField[] => [
  toggle(`${element}_switch`, 'enable', isOn),
];

/**
 * The fields show in the configuration tool while the switches (section/key) are on, unless they have a condition of
 * their own. Keys that match `unruled` are published without `rules`.
 */
export const shownWith = (
  switches: string | readonly string[],
  fields: Fields,
  unruled?: RegExp,
): ManifestField[] => {
  const { rules, ...conditions } = offeredWhile(
    Object.fromEntries([switches].flat().map((key) => [key, true])),
  );
  return fields.map((field) => ({
    ...(!unruled?.test(field.key) && { rules }),
    ...conditions,
    ...field,
  }));
};

/** Shows a field for the choice of "other" in a select field (section/key). */
export const shownForOther = (selectKey: string) => ({
  rules: undefined, // none are published for these fields
  ...shownWhile({ [selectKey]: 'other' }),
});

/** The fields with further or other attributes, by key: where one cell words a shared field its own way. */
export const changed = (
  fields: Fields,
  attributes: Readonly<Record<string, Partial<ManifestField>>>,
): ManifestField[] => fields.map((field) => ({ ...field, ...attributes[field.key] }));
