// @vitest-environment-options { "settings": { "enableIframePageLoading": true } }
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { WebView } from './WebView';

afterEach(cleanup);

const source = { uri: 'about:blank' };
const sandbox = () => screen.getByTitle('Web page').getAttribute('sandbox');

test('a page can reach the app only if the app listens to its messages, and can never navigate the app away', () => {
  const { rerender } = render(<WebView source={source} />);
  expect(sandbox()).toContain('allow-scripts');
  expect(sandbox()).not.toContain('allow-same-origin');

  rerender(<WebView source={source} onMessage={() => undefined} />);
  expect(sandbox()).toContain('allow-same-origin');
  expect(sandbox()).not.toContain('top-navigation');
});
