/*
 * Checks the video size, not the container size, that `getPlayerArea` returns for each layout. The
 * table's rows override two shared option sets.
 */
import { expect, it } from 'vitest';
import { getPlayerArea } from './playerArea';

const inline = { isInlineModal: true, docked: false, isTabletLandscape: false, sidebarWidth: '35%' };
/**
 * With a 35% sidebar, 1024 * 0.65 leaves 665.6, and 665.6 / 16 * 9 gives 374.4. An unreadable
 * sidebar width falls back to the same share.
 */
const tablet = { ...inline, isTabletLandscape: true, style: { width: 1024, height: 768 } };

it.each([
  ['inline', { ...inline, style: { width: 320, height: 640 } }, { width: 320, height: 180 }],
  [
    'full screen',
    { ...inline, isInlineModal: false, style: { width: 640, height: 320 } },
    { width: 640, height: 320 },
  ],
  ['docked', { ...inline, docked: true, style: { width: 320, height: 45 } }, { width: 80, height: 45 }],
  ['beside a sidebar in percent', tablet, { width: 665.6, height: 374.4 }],
  ['beside a sidebar in points', { ...tablet, sidebarWidth: '300' }, { width: 724, height: 407.25 }],
  ['with an invalid sidebar width', { ...tablet, sidebarWidth: 'wide' }, { width: 665.6, height: 374.4 }],
])('the size of a player: %s', (_, options, { width, height }) => {
  const { player } = getPlayerArea(options);
  expect(player.width).toBeCloseTo(width);
  expect(player.height).toBeCloseTo(height);
});
