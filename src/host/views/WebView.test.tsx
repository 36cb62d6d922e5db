// @vitest-environment-options { "settings": { "enableIframePageLoading": true } }
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { WebView } from './WebView';

afterEach(cleanup);

const source = { uri: 'about:blank' };
/**
 * Waits for the title, because the frame is rendered only after the request for the page has been
 * answered asynchronously.
 */
const sandbox = async () => (await screen.findByTitle('Web page')).getAttribute('sandbox');

test('a page can reach the app only if the app listens to its messages, and can never navigate the app away', async () => {
  const { rerender } = render(<WebView source={source} />);
  expect(await sandbox()).toContain('allow-scripts');
  expect(await sandbox()).not.toContain('allow-same-origin');

  // The address stays the same, so no new page is requested: `onMessage` alone makes `usesBridge`
  // true, which adds the token.
  rerender(<WebView source={source} onMessage={() => undefined} />);
  expect(await sandbox()).toContain('allow-same-origin');
  expect(await sandbox()).not.toContain('top-navigation');
});
