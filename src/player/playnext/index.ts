import { exportPlugin } from '../../core/plugins/registry';
import { whenAsked } from '../../core/plugins/whenAsked';
import type { PlayerOverlayPlugin } from '../core/usePlayNext';
import { PlayNextOverlay } from '../loadedViews';
import { IDENTIFIER } from './identifier';
import { useConfiguration, useTotalDuration } from './useConfiguration';

const prefetchFeed = whenAsked(async () => (await import('./prefetchFeed')).prefetchFeed);
const overlay: PlayerOverlayPlugin = { PlayNextOverlay, useTotalDuration, useConfiguration, prefetchFeed };

export default exportPlugin('LumenoPlayNextOverlay', overlay, 'player_overlay', IDENTIFIER);
