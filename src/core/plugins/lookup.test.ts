/*
 * Checks the plugin look-ups against one small list of records: which record wins, what comes back
 * when nothing matches, and when a warning is logged. The tests share that list and a silenced spy
 * on the logger, so the test that counts warnings clears the spy first.
 */
import { expect, test, vi } from 'vitest';
import { exportPlugin } from '../plugins/registry';
import { PLAIN_ROW } from './componentTraits';
import { findComponentByType, findPluginByIdentifier, findPluginByType, pluginUtilsLogger } from './lookup';

const warn = vi.spyOn(pluginUtilsLogger, 'warning').mockImplementation(() => undefined);
const player = { play: () => undefined };
const First = () => null;
/**
 * The first three records share the identifier `list`, and the one without a module comes first,
 * so a look-up that did not skip it would return it.
 */
const plugins = [
  exportPlugin('absent', undefined, 'ui_component', 'list', PLAIN_ROW),
  exportPlugin('first', First, 'ui_component', 'list', PLAIN_ROW),
  exportPlugin('second', () => null, 'ui_component', 'list', PLAIN_ROW),
  { ...exportPlugin('player', player, 'player', 'main-player'), configuration: { skip: 10 } },
];

test('a look-up skips plugins whose code is not in this build', () => {
  expect(findPluginByIdentifier('list', plugins)?.name).toBe('first');
  expect(findComponentByType({ componentType: 'list', components: {}, plugins })).toBe(First);
});

test('"playable" finds the player plugin, with its configuration', () => {
  expect(findPluginByType('playable', plugins)).toBe(player);
  // The look-up assigns the configuration onto the module object itself, so `player` has changed.
  expect(player).toHaveProperty('__plugin_configuration', { skip: 10 });
  expect(findPluginByType('playable', plugins, true).identifier).toBe('main-player');
  // Asking for the whole record returns before the warning is reached.
  expect(findPluginByType('login', plugins, true)).toEqual({});
});

test("a missing plugin causes a warning, except for the framework's own types", () => {
  warn.mockClear();
  findPluginByIdentifier('river', plugins);
  findPluginByType('hooks', plugins);
  // An empty identifier returns before the search.
  findPluginByIdentifier('', plugins);
  findPluginByType('login', plugins, { skipWarning: true });
  expect(warn).not.toHaveBeenCalled();

  findPluginByIdentifier('gone', plugins);
  findPluginByType('login', plugins);
  expect(warn).toHaveBeenCalledTimes(2);
});

test('the first of several decorators is the innermost', () => {
  const named = (name: string) => (inner: { displayName?: string }) =>
    Object.assign(() => null, { displayName: `${name}(${inner.displayName ?? ''})` });
  const found = findComponentByType({
    componentType: 'list',
    components: {},
    plugins,
    decorators: [named('inner'), named('outer')],
  });
  // `First` has no display name, so the first decorator gives `inner()`, which the second wraps.
  expect(found?.displayName).toBe('outer(inner())');
});
