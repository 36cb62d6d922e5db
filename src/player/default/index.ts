import { exportPlugin } from '../../core/plugins/registry';
import { LumenoPlayer } from './LumenoPlayer';

export default exportPlugin('LumenoPlayerPlugin', LumenoPlayer, 'player', 'LumenoPlayerPlugin');
