import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import { PlayerControls } from '../controls';

const LumenoPlayerPlugin = whenDrawn(async () => {
  const controls = PlayerControls.preload();
  const module = await import('./LumenoPlayerPlugin');
  await controls;
  return module.LumenoPlayerPlugin;
});

export default exportPlugin('LumenoPlayerPlugin', LumenoPlayerPlugin, 'player', 'LumenoPlayerPlugin');
