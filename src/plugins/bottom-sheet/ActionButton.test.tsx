import { render } from '@testing-library/react';
import { createContext } from 'react';
import { expect, test } from 'vitest';
import { ActionsContext, type ActionsContextValue } from '../../cells/engine/useActions';
import { exportPlugin } from '../../core/plugins/registry';
import { ActionButton } from './ActionButton';
import { parseConfiguration } from './parseConfiguration';

test.each([
  ['Send', 'Send'],
  [{ label_1: 'Send', label_2: 'to a friend' }, 'Send'],
  [{ label_2: 'to a friend' }, 'Post'],
  [undefined, 'Post'],
])('a row of the sheet shows the label %j as %j', (label, shown) => {
  const context = createContext({ initialEntryState: () => ({ label }) });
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
  expect(container.textContent).toBe(shown);
});
