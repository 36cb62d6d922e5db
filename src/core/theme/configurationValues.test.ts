/*
 * Checks how configured values become typed settings: conversion by field type, fallback to
 * initial values, flattening of groups, reordering of colours and merging of overrides. The
 * unexported helpers are covered only through the results of the exported functions.
 */
import { expect, test } from 'vitest';
import {
  fixColorHexCode,
  mergeStyles,
  parseDefaultStyles,
  populateConfigurationValues,
  readColour,
} from './configurationValues';

const missing = undefined;

// A value is converted first and checked afterwards. '12px' becomes NaN and gives way to 24, while
// 0 counts as a real value. A missing checkbox converts to false, which is a valid boolean, so its
// initial value '1' is not used. A switch leaves 'off' as text, which fails the boolean check and
// yields the initial value.
test.each([
  ['number_input', '24', '16', 16],
  ['number_input', '24', '', 24],
  ['number_input', '24', missing, 24],
  ['number_input', '24', 'wide', 24],
  ['number_input', '24', '12px', 24],
  ['number_input', '24', 0, 0],
  ['number_input', null, '', null],
  ['switch', false, 'true', true],
  ['switch', true, 'false', false],
  ['switch', true, 'off', true],
  ['switch', false, missing, false],
  ['checkbox', '1', missing, false],
  ['checkbox', '0', 1, true],
  ['checkbox', '1', '0', false],
  ['text_input', 'Hello', '', 'Hello'],
  ['text_input', 'Hello', 5, 'Hello'],
  ['color_picker', '#FF161B29', missing, '#161B29FF'],
  ['color_picker', '#FF161B29', 'rgba(0, 0, 0, 1)', 'rgba(0, 0, 0, 1)'],
  ['color_picker_rgba', '#161B29FF', '#11223344', '#11223344'],
  ['uploader', null, {}, null],
])('a %s field with the initial value %j reads %j as %j', (type, initial_value, value, expected) => {
  const fields = [{ key: 'field', type, initial_value }];
  expect(populateConfigurationValues(fields, { field: value })).toEqual({ field: expected });
});

test('with skipDefaults, missing values are not replaced by initial values', () => {
  const fields = [
    { key: 'width', type: 'number_input', initial_value: 3 },
    { key: 'title', type: 'text_input', initial_value: 'Title' },
  ];
  // Without a second argument the function returns a reader for these fields. A missing number is
  // then NaN, because Number(undefined) is NaN.
  expect(populateConfigurationValues(fields)({}, true)).toEqual({ width: Number.NaN, title: undefined });
});

test('fields in groups and lists are read one level deep, and the later of two fields with the same key wins', () => {
  const field = (key: string, initial_value: number) => ({ key, type: 'number_input', initial_value });
  // This group has no key of its own, so once the outer group is opened it is filtered out, and
  // 'hidden' never reaches the result.
  const inner = { group: true as const, fields: [field('hidden', 1)] };
  const group = { group: true as const, fields: [field('grouped', 2), inner as never] };
  expect(parseDefaultStyles([field('width', 1), [group, field('listed', 3)], field('width', 4)])).toEqual({
    width: 4,
    grouped: 2,
    listed: 3,
  });
});

test.each([
  ['#FF161B29', '#161B29FF'],
  ['#161B29', '#1B2916'],
  ['transparent', 'transparent'],
  ['', ''],
  [null, null],
])('the colour %j becomes %j', (given, expected) => {
  expect(fixColorHexCode(given)).toBe(expected);
});

// Unlike fixColorHexCode, which hands back '' and null as they are, readColour turns both into
// undefined.
test.each([5, true, {}, [], '', null])('the invalid colour %j is read as undefined', (given) => {
  expect(readColour(given)).toBeUndefined();
});

test('overrides that are null do not replace the values of the base', () => {
  expect(mergeStyles({ a: 1, b: 2 }, { b: null, c: 3 })).toEqual({ a: 1, b: 2, c: 3 });
});
