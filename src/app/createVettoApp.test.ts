/*
 * Checks that createVettoApp leaves a plugin's component in the store where a lookup by type finds
 * it.
 */
import { expect, test } from 'vitest';
import { findComponentByType } from '../core/plugins/lookup';
import { exportPlugin } from '../core/plugins/registry';
import { appStore } from '../core/store/appStore';
import { createVettoApp } from './createVettoApp';

// Only the name differs between the two runs, the identifier stays 'story-row'. The lookup must
// return Row itself, not the module object around it.
test.each(['StoryRow', 'stories'])(
  'a component that a plugin gives as a default export is found, if the plugin is named %s',
  (name) => {
    const Row = () => null;
    const traits = { role: 'row', asksForPages: false, canBeLetGo: false } as const;
    createVettoApp({ plugins: [exportPlugin(name, { default: Row }, 'ui_component', 'story-row', traits)] });
    const { components, plugins } = appStore.getState();
    expect(findComponentByType({ componentType: 'story-row', components, plugins })).toBe(Row);
  },
);
