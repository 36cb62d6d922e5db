import { expect, it } from 'vitest';
import { mergeConfigurations } from './useConfiguration';

it('lets the layout win wherever it has a value', () => {
  const plugin = { a: true, b: 1, c: 'own', d: 'kept', colours: { ink: 'black', paper: 'white' } };
  const layout = {
    a: false,
    b: Number.NaN,
    c: '',
    d: null,
    e: undefined,
    colours: { ink: 'blue', paper: null },
  };
  expect(mergeConfigurations(plugin, layout)).toEqual({
    a: false,
    b: 1,
    c: '',
    d: 'kept',
    colours: { ink: 'blue', paper: 'white' },
  });
});
