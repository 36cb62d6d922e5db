/*
 * Checks message and address where they are shared as separate fields, so the expected results
 * don't fit Android's combined message.
 */
import { expect, test } from 'vitest';
import type { PipesEntry } from '../../core/types/feed';
import { shareContent } from './shareContent';

const link = { href: 'https://pebblo.example/film' };

// An entry's own message and address win over the template and link. An empty message doesn't
// count, and without any template the message is empty.
test.each([
  [{ link }, 'Watch {{ title }}!', { message: 'Watch Moon Boat!', url: link.href }],
  [
    { link, extensions: { share_message: 'See {{title}}', share_url: 'https://short.example' } },
    'Watch {{title}}!',
    { message: 'See Moon Boat', url: 'https://short.example' },
  ],
  [{ extensions: { share_message: '' } }, 'Watch', { message: 'Watch', url: undefined }],
  [{ link }, undefined, { message: '', url: link.href }],
])('sharing the entry %j with the template %s', (entry, template, content) => {
  expect(shareContent({ title: 'Moon Boat', ...entry } as PipesEntry, template)).toEqual(content);
});
