import { startCase, upperFirst } from 'es-toolkit';
import type { Section } from '../types/configuration';
import { number, offeredWhile, shownWhile, toggle } from './fields';
import type { ManifestField, Settings } from './types';

type Fields = readonly ManifestField[];

/** Adds the element's name in front of the fields' keys. `initials` replace the fields' initial values. */
export const elementFields = (element: string, fields: Fields, initials: Section = {}): ManifestField[] =>
  fields.map((field) => ({
    ...field,
    key: `${element}_${field.key}`,
    ...(field.key in initials && { initial_value: initials[field.key] }),
  }));

/** Adds the element's name in front of the fields' keys and labels. */
export const titledFields = (element: string, fields: Fields): ManifestField[] =>
  elementFields(element, fields).map((field) => ({
    ...field,
    label: `${startCase(element)} ${field.label}`,
  }));

const SIDES = ['top', 'right', 'bottom', 'left'] as const;

/** Four margins or paddings, with one initial value for all sides or one for each, clockwise from the top. */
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

/** Reads the settings of an element, and returns them under keys without the element's name. */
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
 * The configuration tool shows the fields only while the switches ("section/key") are on. Fields with their
 * own condition keep that condition. Fields whose key matches `unruled` are published without `rules`.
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

/** The configuration tool shows the field while "other" is chosen in the select field ("section/key"). */
export const shownForOther = (selectKey: string) => ({
  rules: undefined, // these fields are published without `rules`
  ...shownWhile({ [selectKey]: 'other' }),
});

/** Changes attributes of fields, given by field key: some cells describe a shared field differently. */
export const changed = (
  fields: Fields,
  attributes: Readonly<Record<string, Partial<ManifestField>>>,
): ManifestField[] => fields.map((field) => ({ ...field, ...attributes[field.key] }));
