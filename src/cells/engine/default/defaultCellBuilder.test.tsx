import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { StylesDocument, UIComponentRecord } from '../../../core/types/configuration';
import { defaultCellBuilder, viewTreeResolver } from './defaultCellBuilder';
import { DefaultCell, GridCell, HeaderCell, HeroCell } from './phoneCells';
import { DefaultCellTV } from './televisionCells';

test('a header has no cell, and a component must have a type', () => {
  const Header = defaultCellBuilder({ component: { id: 'a', component_type: 'header' }, styles: {} });
  expect(render(<Header item={{ title: 'Songs' }} />).container.childElementCount).toBe(0);
  expect(() => defaultCellBuilder({ component: {} as UIComponentRecord, styles: {} })).toThrow(
    'Missing component or component type',
  );
});

test("television cells take the app's colours, or their own", () => {
  const cardColor = (styles: StylesDocument) =>
    DefaultCellTV(styles).content_types.default.states.focused?.[0]?.elements?.[0]?.style?.backgroundColor;
  expect(cardColor({})).toBe('rgba(252,70,27,1.0)');
  expect(cardColor({ fire_tv: { active: { color: '#80112233' } } })).toBe('#11223380');
});

test.each([
  ['grid', GridCell],
  ['grid-lm', GridCell],
  ['hero-lm', HeroCell],
  ['group-info-lm', HeaderCell],
  ['horizontal_list_lm', DefaultCell],
  ['list-lm', DefaultCell],
])('%s has its own default cell', (component_type, tree) => {
  expect(viewTreeResolver({ id: 'a', component_type })).toBe(tree);
});
