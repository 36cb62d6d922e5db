/*
 * Checks how raw settings become typed values and how the comma-separated list of actions selects
 * plugins. The first tests go through parseConfiguration, in part on to the element props, while
 * the last calls listedPlugins directly with handmade plugin records.
 */
import { expect, test } from 'vitest';
import type { PluginRecord } from '../../core/types/plugin';
import { getCloseButtonProps, getItemLabelProps } from './elementProps';
import { listedPlugins } from './listedPlugins';
import { parseConfiguration } from './parseConfiguration';

const ACTIONS = 'local_storage_favourites_action,native_share_action';

test('without a configuration, every setting has its initial value', () => {
  const configuration = parseConfiguration(undefined);
  expect(Object.keys(configuration)).toHaveLength(73);
  expect(configuration.modal_bottom_sheet_actions).toBe(ACTIONS);
  expect(configuration.modal_bottom_sheet_close_asset).toBeUndefined();
  expect(getCloseButtonProps(configuration).room).toBe(58);
  expect(getItemLabelProps(configuration, 384).style.maxWidth).toBe(300);
});

// Numeric text is converted, so '20' becomes 20, while 'wide' is no number and gives way to 14. A
// configured 0 is kept for a padding but read as true for a switch.
test.each([
  ['padding_top', '20', 20],
  ['padding_top', 'wide', 14],
  ['padding_top', 0, 0],
  ['close_switch', 'false', false],
  ['close_switch', 0, true],
  ['actions', '', ACTIONS],
  ['item_icon_flavour', 'flavour_9', 'flavour_9'],
])('the setting %s with the configured value %j is read as %j', (key, given, read) => {
  expect(parseConfiguration({ [`modal_bottom_sheet_${key}`]: given })).toMatchObject({
    [`modal_bottom_sheet_${key}`]: read,
  });
});

test('action plugins are listed in the configured order, and unknown names are left out', () => {
  const plugin = (identifier: string, module?: object) => ({ identifier, module }) as PluginRecord;
  const plugins = [
    plugin('share'),
    plugin('share', { actionName: 'Share' }),
    plugin('heart', { actionName: 'Heart' }),
  ];
  // Spaces are dropped even inside a name, so ' he art' finds heart. A name given twice is listed
  // twice, the share record without a module is passed over, and nobody is left out because its
  // module has no actionName.
  const listed = listedPlugins(' he art, share,,share, nobody,', [...plugins, plugin('nobody', {})]);
  expect(listed.map(({ identifier, module }) => [identifier, module?.actionName])).toEqual([
    ['heart', 'Heart'],
    ['share', 'Share'],
    ['share', 'Share'],
  ]);
});
