import { exportPlugin } from '../../core/plugins/registry';
import { LumenoPlayerPlugin } from './LumenoPlayerPlugin';
import { IDENTIFIER } from './manifest/manifestConfig';

export default exportPlugin('LumenoPlayerPlugin', LumenoPlayerPlugin, 'player', IDENTIFIER);
