import { exportPlugin } from '../../core/plugins/registry';
import { LumenoPlayerPlugin } from '../loadedViews';

export default exportPlugin('LumenoPlayerPlugin', LumenoPlayerPlugin, 'player', 'LumenoPlayerPlugin');
