/*
 * Renders whole cells against a small fake favourites plugin, a real store and a fixed screen, and
 * checks what the user would see. A press reaches the plugin, which changes its set of favourites
 * and tells the listeners of that entry, and their cells draw again. The set, the listeners, the
 * store and the sign-in flag are shared by all tests, so what one test leaves in them can reach
 * the next.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { mapValues } from 'es-toolkit';
import { Activity, createContext, type ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { setSelectedEntry } from '../../core/store/screenStates';
import type { PipesEntry } from '../../core/types/feed';
import type { ActionPluginContext, EntryState } from '../../core/types/plugin';
import { cellConfigurationOf, FOCUSABLE_STATES } from './cellConfiguration';
import { masterCellBuilder } from './masterCellBuilder';
import type { CellElement } from './types';
import { ActionsContext, type ActionsContextValue } from './useActions';

const star = { id: 'star', title: 'The Sleepy Star' };
const whale = { id: 'whale', title: 'Whale Song' };

const favourites = new Set<unknown>();
/**
 * Holds one pair for each subscription, not for each id, so two cells with the same entry are both
 * told of a change.
 */
const listeners = new Set<readonly [id: unknown, show: (state: EntryState) => void]>();
const store = createVettoStore();

beforeEach(() => favourites.clear());
// Unmounting after each test also releases the cells' subscriptions, which keeps the listeners of
// one test out of the next.
afterEach(cleanup);

const Kept = () => <Text>kept</Text>;
const NotKept = () => <Text>not kept</Text>;
/**
 * The asset is a component here instead of an image address, so the state of a button can be read
 * as text.
 */
const stateOf = ({ id }: PipesEntry): EntryState => ({ asset: favourites.has(id) ? Kept : NotKept });

let isSignedIn = true;
const plugin: ActionPluginContext = {
  isActionAvailable: () => isSignedIn,
  initialEntryState: stateOf,
  invokeAction(entry) {
    favourites.add(entry.id);
    // The favourite is added before this loop, because stateOf reads the set.
    for (const [id, show] of listeners) if (id === entry.id) show(stateOf(entry));
  },
  addListener(id, show) {
    const listener = [id, show] as const;
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
const FavouritesContext = createContext<ActionPluginContext | undefined>(undefined);
const actions = { favourites: { module: { context: FavouritesContext } } };

/**
 * The id "home" is what the cells take as their screen, and the selection test must dispatch to
 * the same id.
 */
const navigation = {
  get: () => ({ screenData: { id: 'home' } }) as unknown as Navigator,
  subscribe: () => () => {},
};

const App = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <NavigationContext value={navigation}>
      <ActionsContext value={{ actions } as unknown as ActionsContextValue}>
        <FavouritesContext value={plugin}>{children}</FavouritesContext>
      </ActionsContext>
    </NavigationContext>
  </Provider>
);

const title: CellElement = { type: 'Text', data: [{ func: 'path', args: ['title'], propName: 'label' }] };
const buttonFor = (identifier: string): CellElement => ({
  type: 'Button',
  additionalProps: { action: { identifier }, testID: 'button' },
  data: [{ func: 'path', args: [], propName: 'item' }],
});

/**
 * Gives every focusable state the same elements, so that these tests depend on the entry and the
 * plugin alone.
 */
const cellOf = (...elements: CellElement[]) =>
  masterCellBuilder({ cellConfiguration: cellConfigurationOf(FOCUSABLE_STATES, () => elements) });
const buttons = () => screen.getAllByTestId('button').map((button) => button.textContent);

test('a press changes the buttons of all cells with the same entry, and removed cells stop listening', () => {
  const Cell = cellOf(buttonFor('favourites'));
  const { unmount } = render(
    <App>
      <Cell item={star} />
      <Cell item={whale} />
      <Cell item={star} />
    </App>,
  );
  expect(listeners.size).toBe(3);

  fireEvent.click(screen.getAllByTestId('button')[0]!);
  // The first and third cells share the id "star", so one click changes both, while the whale's
  // cell keeps its text.
  expect(buttons()).toEqual(['kept', 'not kept', 'kept']);

  unmount();
  expect(listeners.size).toBe(0);
});

// A hidden Activity keeps the component's state but runs the cleanup of its effects, so the cell
// has no listener while the favourite is added. The change can only appear because the state is
// read again when the cell subscribes anew.
test('a screen that was covered shows changes from that time when the user returns to it', () => {
  const Cell = cellOf(buttonFor('favourites'));
  const screens = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <Cell item={star} />
    </Activity>
  );
  const { rerender } = render(screens('visible'), { wrapper: App });
  rerender(screens('hidden'));
  plugin.invokeAction?.(star);
  rerender(screens('visible'));
  expect(buttons()).toEqual(['kept']);
});

test('signing out removes the buttons, and signing in shows them again', () => {
  const Cell = cellOf(buttonFor('favourites'));
  render(<Cell item={star} />, { wrapper: App });
  const sign = (isIn: boolean) =>
    act(() => {
      isSignedIn = isIn;
      // The entry state is the same as before, so the buttons can only change if a report also
      // makes the cell ask again whether the action is available.
      for (const [, show] of listeners) show(stateOf(star));
    });

  sign(false);
  expect(screen.queryByTestId('button')).toBeNull();
  // The button can return only if the cell went on listening while nothing was drawn. This also
  // sets the shared flag back to true for the tests that follow.
  sign(true);
  expect(buttons()).toEqual(['not kept']);
});

// Both classes reach their fields through "this", so a method that is called apart from its object
// would throw.
test("an older plugin's methods can use the plugin's own fields", () => {
  class Basket {
    state: PipesEntry[] = [];
    addFavourite(entry: PipesEntry) {
      this.state = [...this.state, entry];
    }
    removeFavourite({ id }: PipesEntry) {
      this.state = this.state.filter((held) => held.id !== id);
    }
  }
  class Counter {
    count = 0;
    invokeAction() {
      this.count += 1;
    }
  }
  const basket = new Basket();
  const counter = new Counter();
  const older = { basket, counter } as unknown as Readonly<Record<string, ActionPluginContext>>;
  // Each plugin is the default value of its own context, so no provider is needed around the cell.
  const offered = mapValues(older, (value) => ({ module: { context: createContext(value) } }));
  const Cell = cellOf(buttonFor('basket'), buttonFor('counter'));
  const cell = () => (
    <App>
      <ActionsContext value={{ actions: offered } as unknown as ActionsContextValue}>
        <Cell item={{ ...star }} />
      </ActionsContext>
    </App>
  );
  const { rerender } = render(cell());
  const press = () => {
    for (const button of screen.getAllByTestId('button')) fireEvent.click(button);
    rerender(cell());
  };
  press();
  expect(basket.state).toEqual([star]);
  press();
  expect(basket.state).toEqual([]);
  // Each press clicks both buttons, so two presses count twice.
  expect(counter.count).toBe(2);
});

test('a cell that a list reuses for another entry shows the state of that entry', () => {
  favourites.add(star.id);
  const Cell = cellOf(buttonFor('favourites'), title);
  const { rerender, container } = render(<Cell item={star} />, { wrapper: App });
  expect(buttons()).toEqual(['kept']);

  // Both entries are drawn at the same place in the tree. Without a key made from the entry's id,
  // React would keep the star's button state and "kept" would remain.
  rerender(<Cell item={whale} />);
  expect(container.textContent).toBe('not keptWhale Song');
});

test("an entry's new title is shown even though its id is the same", () => {
  const Cell = cellOf(title);
  const { rerender, container } = render(<Cell item={star} />, { wrapper: App });
  // Here the id and so the key stay the same, and the new text depends on the elements being
  // computed again for a new entry object.
  rerender(<Cell item={{ ...star, title: 'The Waking Star' }} />);
  expect(container.textContent).toBe('The Waking Star');
});

test("the cell of the screen's selected entry is shown as selected, with and without the focus", () => {
  const Cell = masterCellBuilder({
    cellConfiguration: cellConfigurationOf(
      ['default', 'focused', 'selected', 'focused_selected'],
      (state) => [{ type: 'Text', additionalProps: { label: `${state} ` } }],
    ),
  });
  const { container } = render(
    <App>
      <Cell item={star} />
      <Cell item={star} state="focused" />
      <Cell item={whale} />
    </App>,
  );
  expect(container.textContent).toBe('default focused default ');

  act(() => void store.dispatch(setSelectedEntry('home', star.id)));
  expect(container.textContent).toBe('selected focused_selected default ');
});

test('a button whose plugin is missing and an empty text take no room', () => {
  const Cell = cellOf(buttonFor('unknown'), title);
  const { container } = render(<Cell item={{ id: 'nameless' }} />, { wrapper: App });
  // The first element is the cell's own container, which is drawn even when none of its elements
  // show anything.
  expect(container.firstElementChild?.childElementCount).toBe(0);
});

test("a cell reports whether an entry's elements include focusable views", () => {
  // The focusable view sits one level down, so the search has to go into children. Nothing is
  // rendered, so no component for this kind is needed.
  const focusable: CellElement = { type: 'View', elements: [{ type: 'FocusableView' }] };
  expect(cellOf(title, focusable).hasFocusableInside(star)).toBe(true);
  expect(cellOf(title).hasFocusableInside(star)).toBe(false);
});
