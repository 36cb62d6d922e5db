/*
 * Counts renders to show who is drawn again when a context value changes. One component reads the
 * whole context, one uses the hook with a selector, and one only takes the setter. Each writes to
 * a shared list when it renders.
 */
import { act, render } from '@testing-library/react';
import { useContext } from 'react';
import { expect, test } from 'vitest';
import { createVettoPipesContext } from './createVettoPipesContext';

const { Context, Provider, ValueProvider, useSource, useVettoPipesContext } = createVettoPipesContext(
  undefined,
  {
    // Only the first letter is selected, so two words with the same initial look unchanged to the
    // hook.
    selector: (held: string | undefined) => held?.[0],
  },
);

const drawn: string[] = [];
let set: (value: string) => void;

function Reader() {
  drawn.push(`context ${useContext(Context).context}`);
  return null;
}
function HookReader() {
  drawn.push(`hook ${useVettoPipesContext()[0]}`);
  return null;
}
function Setter() {
  drawn.push('setter');
  set = useSource().get().setContext;
  return null;
}
const readers = (
  <>
    <Reader />
    <HookReader />
    <Setter />
  </>
);
/**
 * Empties the list first, so that the result holds only the renders caused by `change`.
 */
const drawnBy = (change: () => void) => {
  drawn.length = 0;
  act(change);
  return [...drawn];
};

test('a new value renders all readers of the context, but readers of the hook only if their part changed', () => {
  expect(drawnBy(() => void render(<Provider>{readers}</Provider>))).toHaveLength(3);
  expect(drawnBy(() => set('boat'))).toEqual(['context boat', 'hook b']);
  // "boat" and "bee" both give "b", so the hook's reader is skipped. Setting "bee" again changes
  // nothing in the source, so nobody is told.
  expect(drawnBy(() => set('bee'))).toEqual(['context bee']);
  expect(drawnBy(() => set('bee'))).toEqual([]);
});

test('readers of the context and of the hook get the value given to `ValueProvider`', () => {
  const value = { context: 'moon', setContext: () => undefined };
  // Sits inside a `Provider` that holds no value, which shows that the nearest provider wins for
  // both kinds of reader.
  const given = <ValueProvider value={value}>{readers}</ValueProvider>;
  expect(drawnBy(() => void render(<Provider>{given}</Provider>))).toEqual([
    'context moon',
    'hook m',
    'setter',
  ]);
});
