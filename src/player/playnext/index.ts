import { exportPlugin } from '../../core/plugins/registry';
import { whenAsked } from '../../core/plugins/whenAsked';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import type { PlayerOverlayPlugin } from '../core/usePlayNext';
import { IDENTIFIER } from './identifier';
import { useConfiguration, useTotalDuration } from './useConfiguration';

const PlayNextOverlay = whenDrawn(async () => (await import('./PlayNextOverlay')).PlayNextOverlay);
const prefetchFeed = whenAsked(async () => (await import('./prefetchFeed')).prefetchFeed);
const overlay: PlayerOverlayPlugin = { PlayNextOverlay, useTotalDuration, useConfiguration, prefetchFeed };

export default exportPlugin('LumenoPlayNextOverlay', overlay, 'player_overlay', IDENTIFIER);
