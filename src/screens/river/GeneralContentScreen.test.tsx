/*
 * Checks the order in which rows appear, how often they render and when the screen shows its
 * error. `open` gives each row a feed that stays pending and returns a function that settles one
 * of them, so a test controls the order of loading. `shown` then lists the ids of the rows that
 * are really visible, because waiting rows may already be in the document. Rows record their
 * renders in `draws`.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { ThemeManager } from '../../core/theme/ThemeManager';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesFeed } from '../../core/types/feed';
import { observable } from '../../core/utils/observable';
import { GeneralContentScreen } from './GeneralContentScreen';
import type { StaticFeedSource, UIComponentProps } from './types';
import { VettoUIComponent } from './VettoUIComponent';

const FAILURE = 'There has been an error loading this screen.';

const draws = vi.fn();

function Row({ component, vettoPipesData }: UIComponentProps) {
  // Throws during rendering, before `draws` is called, so a test can make a row fail although its
  // feed has loaded.
  if (vettoPipesData.data?.title === 'odd') throw new Error('an odd value');
  draws(component.id);
  return <Text>{`${component.id} ${vettoPipesData.data?.title}`}</Text>;
}

const plugins = [exportPlugin('row', VettoUIComponent(Row), 'ui_component', 'row', PLAIN_ROW)];
const navigation = observable({ currentRoute: '/river/home' } as Navigator);

afterEach(() => {
  cleanup();
  vi.clearAllMocks();
});

/** Renders the rows. Returns the function that gives one row its feed or its error. */
function open(components: readonly UIComponentRecord[]) {
  // Feeds are stored by component id, so the ids in one test must be unique.
  const feeds = new Map(components.map(({ id }) => [id, deferredFeed()]));
  const getFeed: StaticFeedSource = ({ component }) => feeds.get(component.id)!.promise;
  const river = { id: 'home', type: 'general_content', rules: { lazy_loading_enabled: 'false' } };
  const initialState = { plugins, rivers: { home: river }, appData: { layoutVersion: 'v2' } };

  const store = createVettoStore({ initialState });
  render(
    <Provider store={store}>
      <NavigationContext value={navigation}>
        <ThemeManager plugins={[]}>
          <GeneralContentScreen screenId="home" components={components} getStaticComponentFeed={getFeed} />
        </ThemeManager>
      </NavigationContext>
    </Provider>,
  );
  // The asynchronous `act` lets the promise callbacks and the React updates they cause finish
  // before the test goes on.
  return (id: string, answer: Error | PipesFeed = { title: 'is here' }) =>
    act(async () => {
      if (answer instanceof Error) feeds.get(id)?.reject(answer);
      else feeds.get(id)?.resolve(answer);
    });
}

function deferredFeed() {
  let resolve: (feed: PipesFeed) => void = () => undefined;
  let reject: (failure: Error) => void = () => undefined;
  // A promise runs its executor at once, so both functions have replaced their placeholders before
  // the return below reads them.
  const promise = new Promise<PipesFeed>((...settle) => {
    [resolve, reject] = settle;
  });
  return { promise, resolve, reject };
}

const row = (id: string, component_type = 'row') => ({ id, component_type });
/**
 * A row's text is its id followed by its title, so "a is here" becomes "a".
 */
const shown = () =>
  screen
    .queryAllByText(/is here/)
    .filter(isVisible)
    .map(({ textContent }) => textContent?.split(' ')[0]);

/**
 * Checks all ancestors as well, because an element inside a hidden parent still has its own
 * `display` value.
 */
const isVisible = (element: Element): boolean =>
  getComputedStyle(element).display !== 'none' &&
  (!element.parentElement || isVisible(element.parentElement));

test('rows appear from the top down, without rows that fail or have an unknown type', async () => {
  const answer = open([row('a'), row('b'), row('x', 'unknown'), row('c'), row('d')]);
  expect(shown()).toEqual([]);

  await answer('a');
  expect(shown()).toEqual(['a']);
  await answer('b', new Error('no feed'));
  // Row d has loaded, but c above it has not, so d must stay hidden. The failed row b and the
  // unknown row x do not hold anything back: once c loads, c and d appear together.
  await answer('d');
  expect(shown()).toEqual(['a']);
  await answer('c');
  expect(shown()).toEqual(['a', 'c', 'd']);
});

test('every row renders only once while the rows below it load', async () => {
  const ids = Array.from({ length: 25 }, (_, index) => `row-${index}`);
  const answer = open(ids.map((id) => row(id)));
  for (const id of ids) await answer(id);

  expect(shown()).toEqual(ids);
  // The flat list has one id for each render. A second render of any row would add an id and break
  // the comparison with the 25 expected ones.
  expect(draws.mock.calls.flat()).toEqual(ids);
});

test('an error message appears when all rows have failed', async () => {
  // React reports the error thrown by the row through `console.error`, and the mock keeps it out
  // of the test output.
  vi.spyOn(console, 'error').mockReturnValue();
  const answer = open([row('a'), row('b'), row('x', 'unknown')]);

  await answer('a', { title: 'odd' });
  // One failure is not enough while b is still loading. The unknown row x never gets an answer and
  // does not delay the message.
  expect(screen.queryByText(FAILURE)).toBeNull();
  await answer('b', new Error('no feed'));
  await screen.findByText(FAILURE);
});

// An empty row is not a failure, but it leaves nothing to see. Together with one failed row it is
// enough for the message.
test('an error message appears when one row has failed and the other row is empty', async () => {
  const answer = open([row('a'), row('b')]);
  await answer('a', { entry: [] });
  expect(screen.queryByText(FAILURE)).toBeNull();
  await answer('b', new Error('no feed'));
  await screen.findByText(FAILURE);
});

test('a row that never finishes loading delays the rows below it by ten seconds', async () => {
  // The fake clock must be in place before the rows render, so that the time limit they start runs
  // on it.
  vi.useFakeTimers();
  const answer = open([row('a'), row('b')]);
  await answer('b');
  await act(() => vi.advanceTimersByTimeAsync(9_900));
  expect(shown()).toEqual([]);
  // The two steps add up to 10,100 ms, so the limit is reached between 9,900 ms and this point.
  // Row b had loaded long before and appears without another answer.
  await act(() => vi.advanceTimersByTimeAsync(200));
  expect(shown()).toEqual(['b']);
  vi.useRealTimers();
});
