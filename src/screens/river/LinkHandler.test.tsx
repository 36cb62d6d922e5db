/*
 * Checks where a tapped link ends up: in the web view screen, outside the app, or nowhere. `open`
 * renders the handler with a link entry, and the spies on `host.linking` stand in for the device.
 * The web view plugin is registered in all tests, so the `rivers` argument alone decides whether
 * the layout has that screen.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { sessionStorage } from '../../core/bridge/storage';
import { NavigationContext } from '../../core/navigation/NavigationContext';
import type { Navigator } from '../../core/navigation/types';
import { exportPlugin } from '../../core/plugins/registry';
import { observable } from '../../core/utils/observable';
import { host } from '../../host/host';
import { LinkHandler } from './LinkHandler';

const WEB_VIEW = 'webview_screen_lm';
const plugins = [exportPlugin('web', { Component: () => <Text>in the app</Text> }, 'general', WEB_VIEW)];
const goBack = vi.fn();
const openURL = vi.spyOn(host.linking, 'openURL').mockResolvedValue(undefined);
const canOpenURL = vi.spyOn(host.linking, 'canOpenURL');

beforeEach(() => {
  vi.clearAllMocks();
  // Clearing the mocks removes recorded calls but keeps their behaviour, so the answer must be set
  // back to true after the test that changes it.
  canOpenURL.mockResolvedValue(true);
});
afterEach(cleanup);

function open(href: string, rivers: object = {}) {
  const store = createVettoStore({ initialState: { plugins, rivers } });
  render(
    <Provider store={store}>
      <NavigationContext value={observable({ goBack } as unknown as Navigator)}>
        <LinkHandler screenData={{ id: 'link', type: { value: 'link' }, link: { href } }} />
      </NavigationContext>
    </Provider>,
  );
}

test("a web link opens in the layout's web view screen, or outside the app without this screen", async () => {
  open('https://pages.example', { web: { id: 'web', type: WEB_VIEW } });
  await screen.findByText('in the app');
  expect(openURL).not.toHaveBeenCalled();
  // Removes the first screen, so that the calls counted below come from the second one alone.
  cleanup();

  open('https://pages.example');
  // The wait is needed because the address is checked asynchronously and then opened from a timer.
  await vi.waitFor(() => expect(openURL.mock.calls).toEqual([['https://pages.example']]));
  // The total covers both renders, so it also shows that the web view did not close the screen.
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a link that the device cannot open does nothing', async () => {
  canOpenURL.mockResolvedValue(false);
  open('unheard-of:thing');
  await vi.waitFor(() => expect(canOpenURL).toHaveBeenCalled());
  expect(openURL).not.toHaveBeenCalled();
  expect(goBack).not.toHaveBeenCalled();
});

test('a support mail contains the details of the device', async () => {
  await sessionStorage.setItem('os_type', 'iOS & more', 'tessaline.v2');
  open('mailto:help@pages.example?body={{deviceInfo}}');
  await vi.waitFor(() => expect(openURL).toHaveBeenCalled());
  // The details are encoded before they enter the address; otherwise the `&` in the value would
  // start a new mail parameter. Decoding restores it and the line break.
  expect(decodeURIComponent(openURL.mock.lastCall![0])).toContain('OS: iOS & more\nPlatform: ');
});
