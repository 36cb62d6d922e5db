/*
 * Presses a tab when no layout event has reached the list, and expects the choice to arrive
 * without an error.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import { withConfigurationProvider } from './ConfigurationContext';
import { Tabs } from './Tabs';

test('a tab can be chosen before the bar has been measured', () => {
  const store = createVettoStore();
  const tabs = ['Songs', 'Stories', 'Nature'].map((title) => ({ id: title, title }));
  const choose = vi.fn();
  const Bar = withConfigurationProvider(() => (
    <Tabs tabs={tabs} activeTab={tabs[0] ?? {}} setActiveTab={choose} onTabsSelectorLayout={() => {}} />
  ));
  // The mode matters: only `dynamic` and `fixed` make a press scroll the bar.
  render(<Bar screenData={{ general: { display_mode: 'dynamic' } }} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // React reports an error from an event handler to the window instead of throwing it out of
  // `fireEvent.click`, so the test needs this listener to notice one.
  const fail = vi.fn();
  addEventListener('error', fail);
  fireEvent.click(screen.getByText('Nature'));
  expect(choose).toHaveBeenCalledWith(tabs[2]);
  expect(fail).not.toHaveBeenCalled();
});
