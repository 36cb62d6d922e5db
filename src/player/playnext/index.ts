/*
 * Registers the play-next overlay as a player_overlay plugin. The card and the feed prefetch are
 * behind dynamic imports, while the two hooks are imported directly, because a hook must be
 * callable at once during a render.
 */
import { whenAsked } from '../../core/late/whenAsked';
import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
import type { PlayerOverlayPlugin } from '../core/usePlayNext';
import { IDENTIFIER } from './identifier';
import { useConfiguration, useTotalDuration } from './useConfiguration';

const PlayNextOverlay = whenDrawn(async () => (await import('./PlayNextOverlay')).PlayNextOverlay);
const prefetchFeed = whenAsked(async () => (await import('./prefetchFeed')).prefetchFeed);
const overlay: PlayerOverlayPlugin = { PlayNextOverlay, useTotalDuration, useConfiguration, prefetchFeed };

export default exportPlugin('LumenoPlayNextOverlay', overlay, 'player_overlay', IDENTIFIER);
