/*
 * Checks which hint the search field shows for a missing, empty or filled-in setting, by rendering
 * the whole bar and reading the placeholder of its input.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { noop } from 'es-toolkit';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { afterEach, expect, test } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import { ThemeManager } from '../../../core/theme/ThemeManager';
import { SearchBar } from './SearchBar';

// The cases share one document, and a field left over from the case before would make
// `getByTestId` find two and throw.
afterEach(cleanup);

// The empty string has its own case because it must not fall back to 'Search' as undefined and
// null do.
test.each([
  [undefined, 'Search'],
  [null, 'Search'],
  ['', ''],
  ['A film?', 'A film?'],
])('the published hint %j is shown as %j', (search_hint_android_text, shown) => {
  render(
    <Provider store={createVettoStore()}>
      <ThemeManager plugins={[]}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <SearchBar styles={{ search_hint_android_text }} query="" setQuery={noop} onBack={noop} />
        </SafeAreaProvider>
      </ThemeManager>
    </Provider>,
  );
  expect(screen.getByTestId<HTMLInputElement>('search_text_area').placeholder).toBe(shown);
});
