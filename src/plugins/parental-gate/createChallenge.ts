import { clamp } from 'es-toolkit';
import { type GateStyles, updateString } from './getCustomPluginData';

export interface ParentLockChallenge {
  /** What is asked. */
  readonly string: string;
  /** What is right. */
  readonly number: number;
}

const WORDS = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];

/** Two factors whose product has at most two digits, in words that small children can't read yet. */
export function createChallenge(
  { maximalMultiplier, isUseDigits, transform }: GateStyles['challenge'],
  texts: Readonly<Record<string, string>>,
): ParentLockChallenge {
  const largest = clamp(Math.floor(maximalMultiplier), 1, 10);
  const first = oneTo(largest);
  const second = oneTo(first === 10 ? 9 : largest);

  const word = (number: number) => texts[`${WORDS[number - 1]}_text`] || String(number);
  const question = isUseDigits
    ? `${first} x ${second}`
    : `${word(first)} ${texts.multiplier_text || 'x'} ${word(second)}`;
  return { string: updateString(`${question} = ?`, transform), number: first * second };
}

const oneTo = (largest: number) => 1 + Math.floor(Math.random() * largest);
