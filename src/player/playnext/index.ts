import { exportPlugin } from '../../core/plugins/registry';
import type { PlayerOverlayPlugin } from '../core/usePlayNext';
import { PlayNextOverlay } from '../loadedViews';
import { IDENTIFIER } from './identifier';
import { prefetchFeed } from './prefetchFeed';
import { useConfiguration, useTotalDuration } from './useConfiguration';

const overlay: PlayerOverlayPlugin = { PlayNextOverlay, useTotalDuration, useConfiguration, prefetchFeed };

export default exportPlugin('LumenoPlayNextOverlay', overlay, 'player_overlay', IDENTIFIER);
