import { cleanup, render } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { Picture } from './Picture.tsx';
import { svgImage } from './svgImage';

afterEach(cleanup);

test.each([
  [undefined, 'xMidYMid slice'],
  ['cover', 'xMidYMid slice'],
  ['contain', 'xMidYMid meet'],
  ['stretch', 'none'],
] as const)('on devices a drawing fills its box by the resize mode %s', (resizeMode, ratio) => {
  const { container } = render(
    <Picture uri={svgImage('0 0 2 1', '<path d="M0 0h2"/>')} resizeMode={resizeMode} />,
  );
  expect(container.querySelector('svg')?.getAttribute('preserveAspectRatio')).toBe(ratio);
});
