import { clamp } from 'es-toolkit';
import { type GateStyles, updateString } from './getCustomPluginData';

export interface ParentLockChallenge {
  /** The question. */
  readonly string: string;
  /** The right answer. */
  readonly number: number;
}

const WORDS = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];

/**
 * Asks for a product of at most two digits. By default the factors are written in words, which small children
 * can't read yet.
 */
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
