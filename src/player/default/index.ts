import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
import { PlayerControls } from '../controls';

const LumenoPlayerPlugin = whenDrawn(async () => {
  const controls = PlayerControls.preload();
  const module = await import('./LumenoPlayerPlugin');
  await controls;
  return module.LumenoPlayerPlugin;
});

export default exportPlugin('LumenoPlayerPlugin', LumenoPlayerPlugin, 'player', 'LumenoPlayerPlugin');
