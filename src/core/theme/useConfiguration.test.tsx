/*
 * Runs the two configuration hooks against a small store and checks the converted settings, the
 * chosen texts and the reuse of earlier results. Each test gets its store and wrapper from
 * startApp and passes them on as the options of renderHook.
 */
import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { expect, test } from 'vitest';
import { exportPlugin } from '../plugins/registry';
import { useLayoutConfiguration, usePluginConfiguration } from './useConfiguration';

const manifest = {
  styles: { fields: [{ key: 'width', type: 'number_input', initial_value: 16 }] },
  custom_configuration_fields: [{ key: 'size', type: 'number_input', initial_value: 3 }],
  localizations: { fields: [{ key: 'greeting', type: 'text_input', initial_value: 'Hello' }] },
} as const;

/** Creates a store with one plugin, and the wrapper that provides the store to the tested hook. */
function startApp(languageCode: string, configuration: object | null) {
  const plugins = [{ ...exportPlugin('Greeter', {}, 'general', 'greeter'), configuration }];
  const store = createStore(() => ({ plugins, appData: { languageCode } }));
  return { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> };
}

/**
 * The text '5' is read as the number 5. The null greeting does not erase the English text, because
 * pluginTexts merges it over the manifest's initial value and skips nulls, which leaves 'Hello'.
 */
const spanish = { size: '5', localizations: { es: { greeting: 'Hola' }, en: { greeting: null } } };

// With a null configuration only the manifest's values remain: size 3 and the English greeting,
// even for 'de'.
test.each([
  ['es', spanish, 5, 'Hola'],
  ['en', spanish, 5, 'Hello'],
  ['de', spanish, 5, 'Hola'],
  ['de', null, 3, 'Hello'],
])('in %s, the settings %j give the size %i and the text %s', (language, configuration, size, greeting) => {
  const app = startApp(language, configuration);
  const { result } = renderHook(() => usePluginConfiguration('greeter', manifest), app);
  expect(result.current).toEqual({ configurationFields: { size }, localizations: { greeting } });
});

test('a record is converted only once while it stays the same', () => {
  const record = {
    id: 'a',
    component_type: 'b',
    styles: { width: '20' },
    localizations: { en: { title: 'A' } },
  };
  const app = startApp('en', null);
  const { result, rerender } = renderHook((layoutRecord) => useLayoutConfiguration(layoutRecord, manifest), {
    ...app,
    initialProps: record,
  });
  const { styles, localizations } = result.current;
  expect([styles, localizations]).toEqual([{ width: 20 }, { title: 'A' }]);

  rerender(record);
  // toBe compares identity; toEqual would also pass if the sections had been converted again.
  expect(result.current.styles).toBe(styles);
  // The spread makes a new record object, and that alone triggers a new conversion. The empty
  // width becomes null, is rejected as empty, and gives way to the initial value 16.
  rerender({ ...record, styles: { width: '' } });
  expect(result.current.styles).toEqual({ width: 16 });
});
