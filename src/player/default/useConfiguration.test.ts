import { expect, it } from 'vitest';
import { mergeConfigurations } from './useConfiguration';

it("the layout's settings win over the plugin's, except where they are missing", () => {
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
