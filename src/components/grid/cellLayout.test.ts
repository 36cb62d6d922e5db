import { expect, test } from 'vitest';
import { cellWidthOf } from './cellLayout';

test('cells share the width that paddings and gutters leave', () => {
  const given = { component_padding_left: 16, component_padding_right: 16, component_gutter_horizontal: 13 };
  expect(cellWidthOf({ ...given, component_columns: 2 }, 375)).toBe(165);
});
