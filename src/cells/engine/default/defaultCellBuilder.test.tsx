/*
 * These tests render the empty header cell, read one colour out of a television cell's
 * configuration and check which tree each component type gets. The expected trees are the phone
 * ones, so the cases hold only where isTV() is false.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { StylesDocument, UIComponentRecord } from '../../../core/types/configuration';
import { defaultCellBuilder, viewTreeResolver } from './defaultCellBuilder';
import { DefaultCell, GridCell, HeaderCell, HeroCell } from './phoneCells';
import { DefaultCellTV } from './televisionCells';

test('a header component has an empty cell, and a component without a type is an error', () => {
  const Header = defaultCellBuilder({ component: { id: 'a', component_type: 'header' }, styles: {} });
  expect(render(<Header item={{ title: 'Songs' }} />).container.childElementCount).toBe(0);
  expect(() => defaultCellBuilder({ component: {} as UIComponentRecord, styles: {} })).toThrow(
    'Missing component or component type',
  );
});

// The second case gives no "universal" section, so the colour is found in "fire_tv", and its
// leading alpha pair 80 moves to the end.
test('television cells use the colours of the app styles, or the built-in colours without them', () => {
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
])('a component of type %s gets the default cell for its type', (component_type, tree) => {
  // toBe compares the functions themselves, because the resolver returns a tree without calling
  // it.
  expect(viewTreeResolver({ id: 'a', component_type })).toBe(tree);
});
