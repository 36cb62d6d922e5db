/*
 * Compares the digests with Node's own, also around the block limit: 55 bytes fit one block, 56
 * need two.
 */
import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { md5 } from './md5';

test.each([
  '',
  'Moon Boat',
  'Ärger 🐻',
  'half a bear \ud83d',
  'a'.repeat(55),
  'a'.repeat(56),
  'a'.repeat(64),
  'b'.repeat(1000),
])('the digest of %j', (text) => expect(md5(text)).toBe(createHash('md5').update(text).digest('hex')));
