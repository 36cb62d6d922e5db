/*
 * Tests the television group with real focus handling and a small stand-alone row component.
 * `open` renders two rows and hands back the scroll spy and a way to change the feed, so the tests
 * can follow how key presses, lost entries and added entries affect focus, scrolling and the
 * number of children.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { noop, range } from 'es-toolkit';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { Focusable, FocusLayer } from '../../core/focus/Focusable';
import { focusManager } from '../../core/focus/focusManager';
import { resolve } from '../../core/focus/focusNode';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { ThemeManager } from '../../core/theme/ThemeManager';
import type { Section } from '../../core/types/configuration';
import type { UIComponentProps } from '../../screens/river/types';
import { GroupTV } from './GroupTV';

afterEach(cleanup);

/** Scrolls 300 below its top when an arrow key leads to it, as a grid does for its further rows. */
function Row({
  component,
  vettoPipesData,
  focused,
  parentFocus,
  inGroup,
  scrollRiverByOffset,
}: UIComponentProps) {
  // Without entries the row has nothing focusable, which forces the focus to move elsewhere.
  if (!vettoPipesData.data?.entry?.length) return null;
  // The press handler jumps to the neighbour named in `parentFocus`, so it works only if the group
  // passes that prop on.
  return (
    <Focusable
      onFocus={(_, { direction }) => direction && scrollRiverByOffset?.(300, true, component.id)}
      onPress={() => focusManager.setFocus(resolve(parentFocus?.nextFocusDown))}
    >
      {() => <Text>{`${component.id} ${focused} ${inGroup}`}</Text>}
    </Focusable>
  );
}

/** Shows a group of two rows with one entry each. The returned function `show` changes the number of entries. */
async function open(rules?: Section) {
  const plugins = [exportPlugin('row', Row, 'ui_component', 'row', PLAIN_ROW)];
  const store = createVettoStore({ initialState: { plugins } });
  // With a limit of 1, the number of entries decides how many rows are visible.
  const rows = ['first', 'second'].map((id) => ({ id, component_type: 'row', rules: { item_limit: 1 } }));
  const component = { id: 'group', component_type: 'group-lm', ui_components: rows, rules };
  const scrollRiverByOffset = vi.fn();
  // The component, store and spy stay the same between renders, so a rerender changes nothing but
  // the feed.
  const groupOf = (count: number) => (
    <Provider store={store}>
      <ThemeManager plugins={[]}>
        <FocusLayer>
          <GroupTV
            component={component}
            componentIndex={0}
            CellRenderer={Object.assign(() => null, { hasFocusableInside: () => false })}
            vettoPipesData={{ data: { entry: range(count).map((id) => ({ id })) } }}
            scrollRiverByOffset={scrollRiverByOffset}
            onLoadFinished={noop}
            loadNextData={noop}
          />
        </FocusLayer>
      </ThemeManager>
    </Provider>
  );
  const { rerender } = render(groupOf(2));
  // The text reads id, `focused`, `inGroup`: this waits until the first row has the focus.
  await screen.findByText('first true true');
  return { scrollRiverByOffset, show: (count: number) => rerender(groupOf(count)) };
}

test('a child of a group is told whether it has the focus, and which child is below it', async () => {
  await open();
  screen.getByText('second false true');

  act(() => focusManager.getFocused()?.props.onPress?.());
  screen.getByText('first false true');
  expect(screen.getByText('second true true')).toBeTruthy();
});

test('the river follows the focus to another child when the focused child loses its entries', async () => {
  const { scrollRiverByOffset, show } = await open();
  // The initial focus has no direction and no previously focused child, so `GroupTV` does not
  // scroll.
  expect(scrollRiverByOffset).not.toHaveBeenCalled();
  // Both rows are reached by a key at least once, so the group remembers an offset of 300 for
  // each. Heights count as 0 here, which leaves 300 as the whole distance; the last argument is
  // the child's index in the configuration.
  for (const key of ['down', 'up', 'down'] as const) act(() => focusManager.move(key));
  expect(scrollRiverByOffset).toHaveBeenLastCalledWith(300, true, 'group', 1);

  // The second row loses its entry and the focus falls back without a key press. The group then
  // scrolls to the offset it remembered for the first row.
  show(1);
  await screen.findByText('first true true');
  expect(scrollRiverByOffset).toHaveBeenLastCalledWith(300, true, 'group', 0);
});

test('a group that repeats its children makes room for the entries that a reload adds', async () => {
  const { show } = await open({ repeat_pattern_type: 'all' });
  // Two rows hold two entries. The other two need one repetition of the pattern, which makes four
  // rows.
  show(4);
  expect(screen.getAllByText(/^(first|second) /)).toHaveLength(4);
});
