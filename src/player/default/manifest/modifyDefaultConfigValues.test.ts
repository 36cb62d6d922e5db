import { expect, it } from 'vitest';
import { modifyDefaultConfigValues } from './modifyDefaultConfigValues';

const seek = { key: 'seek_duration', type: 'number_input', initial_value: 10 };
const sections = {
  general: { fields: [seek] },
  styles: { fields: [{ group: true as const, fields: [{ ...seek, key: 'live_width' }] }] },
  custom_configuration_fields: [seek],
};

it('overrides change only the fields with the given section and key, also inside groups', () => {
  const changes = {
    general: { seek_duration: { initial_value: 30 } },
    styles: { live_width: { initial_value: 50 } },
  };
  const modified = modifyDefaultConfigValues(sections, changes);
  expect(modified.general.fields).toEqual([{ ...seek, initial_value: 30 }]);
  expect(modified.styles.fields[0]?.fields[0]?.initial_value).toBe(50);
  expect(modified.custom_configuration_fields).toBe(sections.custom_configuration_fields);
});
