/*
 * Checks that a component's own title gives way to the shared one while it equals the manifest's
 * initial text, and that a missing title stays undefined.
 */
import { expect, test } from 'vitest';
import { emptyEntryText } from './emptyEntryText';

const shared = { entry_title: 'For all groups' };

test.each([
  [{ entry_title: 'No Content' }, 'For all groups'],
  [{ entry_title: 'Nothing saved yet' }, 'Nothing saved yet'],
  [{}, undefined],
])('a component with the texts %o shows the title %s', (own, title) => {
  expect(emptyEntryText('entry_title', own, shared)).toBe(title);
});
