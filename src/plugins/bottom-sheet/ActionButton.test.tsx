/*
 * Renders a single ActionButton for a made-up action and reads its text. This covers both the
 * choice of label and the rule for hiding a row.
 */
import { render } from '@testing-library/react';
import { createContext } from 'react';
import { expect, test } from 'vitest';
import { ActionsContext, type ActionsContextValue } from '../../cells/engine/useActions';
import { exportPlugin } from '../../core/plugins/registry';
import type { ActionPluginContext } from '../../core/types/plugin';
import { ActionButton } from './ActionButton';
import { parseConfiguration } from './parseConfiguration';

// The row takes label_1 from an object; without one it falls back to the plugin's actionName, here
// Post.
test.each([
  ['Send', 'Send'],
  [{ label_1: 'Send', label_2: 'to a friend' }, 'Send'],
  [{ label_2: 'to a friend' }, 'Post'],
  [undefined, 'Post'],
])('a row of the sheet shows the label %j as %j', (label, shown) => {
  expect(rowOf({ initialEntryState: () => ({ label }) })).toBe(shown);
});

// A hidden row renders nothing, so its text is empty.
test('the sheet lists an action only if its plugin offers it for the entry, or has no say', () => {
  expect(rowOf({})).toBe('Post');
  expect(rowOf({ isActionAvailable: () => true })).toBe('Post');
  // Falsy answers other than false hide the row too, hence the cast past the boolean type.
  for (const answer of [false, undefined, null, 0, ''])
    expect(rowOf({ isActionAvailable: () => answer as boolean })).toBe('');
});

/** The text of an action's row in the sheet. */
function rowOf(action: ActionPluginContext) {
  // The action is the context's default value, so no provider is needed.
  const context = createContext(action);
  const post = exportPlugin('Post', { actionName: 'Post', context }, 'general', 'post');
  const { container } = render(
    <ActionsContext value={{ actions: { post } } as unknown as ActionsContextValue}>
      <ActionButton
        plugin={post as never}
        entry={{ id: 'moon-boat' }}
        configuration={parseConfiguration({})}
        width={300}
      />
    </ActionsContext>,
  );
  return container.textContent;
}
