/*
 * Computes MD5 digests: `wordsOf` pads the bytes to whole blocks of 64, and `addBlock` mixes the
 * blocks into the four words of the digest, one after the other. Byte and word views share their
 * buffers, so the platform's little-endian order supplies the byte order that MD5 needs.
 */
import { utf8 } from './utf8';

/**
 * Four shifts for each round, used in turn: step 17 is in round 1 and takes index 4 * 1 + 1 = 5, a
 * shift of 9.
 */
const SHIFTS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];
const SINES = Array.from({ length: 64 }, (_, index) => Math.floor(2 ** 32 * Math.abs(Math.sin(index + 1))));

/** The text's digest, in hexadecimal digits: for short names, not for secrets. */
export function md5(text: string): string {
  const words = wordsOf(Uint8Array.from(utf8(text), (byte) => byte.charCodeAt(0)));
  const digest = Uint32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476);
  for (let start = 0; start < words.length; start += 16) addBlock(digest, words.subarray(start, start + 16));
  return Array.from(new Uint8Array(digest.buffer), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** Whole blocks: the bytes, a mark behind them, and at the end their number in bits. */
function wordsOf(bytes: Uint8Array): Uint32Array {
  // The 9 extra bytes are the mark and an eight-byte length: 55 bytes give 16 words, 56 give 32.
  const words = new Uint32Array(16 * Math.ceil((bytes.length + 9) / 64));
  const padded = new Uint8Array(words.buffer);
  padded.set(bytes);
  padded[bytes.length] = 0x80;
  words[words.length - 2] = bytes.length * 8;
  return words;
}

function addBlock(digest: Uint32Array, block: Uint32Array): void {
  let [a, b, c, d] = digest as unknown as [number, number, number, number];
  for (let step = 0; step < 64; step += 1) {
    const round = step >> 4;
    const mixed = [(b & c) | (~b & d), (d & b) | (~d & c), b ^ c ^ d, c ^ (b | ~d)][round] as number;
    const place = [step, 5 * step + 1, 3 * step + 5, 7 * step][round] as number;
    const sum = (a + mixed + (SINES[step] as number) + (block[place % 16] as number)) | 0;
    const shift = SHIFTS[4 * round + (step % 4)] as number;
    [a, b, c, d] = [d, b + ((sum << shift) | (sum >>> (32 - shift))), b, c];
  }
  // A `Uint32Array` wraps these sums at 2 ** 32, as the algorithm requires.
  for (const [index, value] of [a, b, c, d].entries()) (digest[index] as number) += value;
}
