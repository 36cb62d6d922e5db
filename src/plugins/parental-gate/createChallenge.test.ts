import { expect, test } from 'vitest';
import type { RiverRecord } from '../../core/types/configuration';
import { createChallenge } from './createChallenge';
import { getCustomPluginData, updateString } from './getCustomPluginData';

const texts = { one_text: 'one', two_text: 'two', multiplier_text: 'times' };
const dataOf = (general: object) => getCustomPluginData({ id: 'gate', general } as RiverRecord, texts);
const challenge = (general: object) => createChallenge(dataOf(general).challenge, texts);

test.each([
  [{}, 'one times one = ?'],
  [{ challenge_text_transform: 'Capitalize' }, 'One times one = ?'],
  [{ is_use_digits: 'false', challenge_text_transform: 'Uppercase' }, '1 X 1 = ?'],
  [{ maximal_multiplier: 'many' }, 'one times one = ?'],
  [{ maximal_multiplier: -3 }, 'one times one = ?'],
])('%j asks %s', (general, string) => {
  expect(challenge(general)).toEqual({ string, number: 1 });
});

test('the answer is the product, has two digits at most, and numbers without a word are digits', () => {
  const asked = Array.from({ length: 2000 }, () => challenge({ maximal_multiplier: 40 }));
  for (const { string, number } of asked) {
    const [first, second] =
      string.replace('one', '1').replace('one', '1').replaceAll('two', '2').match(/\d+/g) ?? [];
    expect(Number(first) * Number(second)).toBe(number);
    expect(number).toBeLessThanOrEqual(90);
  }
  expect(new Set(asked.map(({ number }) => number)).size).toBeGreaterThan(20);
});

test('numbers are read as they are given, an empty text as none', () => {
  const { keypad, errorMessage } = dataOf({
    keypad_border_width: '',
    keypad_width: '80',
    keypad_margin: null,
  });
  expect(keypad).toMatchObject({ borderWidth: 0, keyPadWidth: 80, keyPadMargin: 8 });
  expect(errorMessage.text).toBe('No Data');
});

test('only letters from a to z gain a capital', () => {
  expect(['ask me', 'élan'].map((text) => updateString(text, 'Capitalize'))).toEqual(['Ask me', 'élan']);
});
