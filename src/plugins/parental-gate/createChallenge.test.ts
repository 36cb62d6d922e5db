/*
 * Checks the questions together with the settings they are made from: each helper passes raw
 * settings through `getCustomPluginData`, so defaults and conversions are tested too. Factors are
 * random, so the tests either force both to 1 or look at many samples.
 */
import { expect, test } from 'vitest';
import type { RiverRecord } from '../../core/types/configuration';
import { createChallenge } from './createChallenge';
import { getCustomPluginData, updateString } from './getCustomPluginData';

/**
 * Only two number words are given, so factors from 3 upwards must appear in digits.
 */
const texts = { one_text: 'one', two_text: 'two', multiplier_text: 'times' };
const dataOf = (general: object) => getCustomPluginData({ id: 'gate', general } as RiverRecord, texts);
const challenge = (general: object) => createChallenge(dataOf(general).challenge, texts);

// In each row the largest factor ends up as 1, by default, after an unreadable value or by
// clamping -3, which makes the question predictable.
test.each([
  [{}, 'one times one = ?'],
  [{ challenge_text_transform: 'Capitalize' }, 'One times one = ?'],
  [{ is_use_digits: 'false', challenge_text_transform: 'Uppercase' }, '1 X 1 = ?'],
  [{ maximal_multiplier: 'many' }, 'one times one = ?'],
  [{ maximal_multiplier: -3 }, 'one times one = ?'],
])('the settings %j give the question "%s"', (general, string) => {
  expect(challenge(general)).toEqual({ string, number: 1 });
});

test('the answer is the product, with at most two digits, and factors without a word are shown in digits', () => {
  const asked = Array.from({ length: 2000 }, () => challenge({ maximal_multiplier: 40 }));
  for (const { string, number } of asked) {
    // Turns the words back into digits. `replace` with a text changes one occurrence, hence the
    // second call for "one times one".
    const [first, second] =
      string.replace('one', '1').replace('one', '1').replaceAll('two', '2').match(/\d+/g) ?? [];
    expect(Number(first) * Number(second)).toBe(number);
    // The limit 40 is clamped to 10, and 10 x 10 is ruled out, so 9 x 10 = 90 is the largest
    // product.
    expect(number).toBeLessThanOrEqual(90);
  }
  expect(new Set(asked.map(({ number }) => number)).size).toBeGreaterThan(20);
});

test('a numeric setting may be a text, and an empty text counts as 0', () => {
  const { keypad, errorMessage } = dataOf({
    keypad_border_width: '',
    keypad_width: '80',
    keypad_margin: null,
  });
  // A null margin counts as missing and gets the default 8, unlike the empty text.
  expect(keypad).toMatchObject({ borderWidth: 0, keyPadWidth: 80, keyPadMargin: 8 });
  expect(errorMessage.text).toBe('No Data');
});

test('letters and keys never have the size 0', () => {
  const { keypad, challenge } = dataOf({
    challenge_text_font_size: '',
    keypad_font_size: 0,
    keypad_width: '0',
  });
  expect(keypad).toMatchObject({ fontSize: 20, keyPadWidth: 65 });
  expect(challenge.fontSize).toBe(20);
});

test('"Capitalize" changes a first letter only if it is one of a to z', () => {
  expect(['ask me', 'élan'].map((text) => updateString(text, 'Capitalize'))).toEqual(['Ask me', 'élan']);
});
