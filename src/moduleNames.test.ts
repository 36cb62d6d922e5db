/*
 * Lists the TypeScript modules below this folder without their endings and compares the list with
 * a copy freed of case-insensitive duplicates.
 */
import { uniq, uniqBy } from 'es-toolkit';
import { expect, test } from 'vitest';

test('no two modules have the same name but for upper and lower case, which macOS and Windows ignore', () => {
  const names = uniq(
    Object.keys(import.meta.glob('./**/*.{ts,tsx}')).map((path) => path.replace(/\.tsx?$/, '')),
  );
  expect(uniqBy(names, (name) => name.toLowerCase())).toEqual(names);
});
