import { exportPlugin } from '../../core/plugins/registry';
import { playerManager } from '../../player/core/playerManager';
import { NAMESPACE } from './constants';
import { JwAnalyticsPlugin } from './JwAnalyticsPlugin';

const plugin = new JwAnalyticsPlugin();
plugin.addListener(plugin.eventKey, plugin.handleEvent);
playerManager.on('timeupdate', plugin.onTimeUpdate);

export default exportPlugin('vettoAnalyticsPluginJwPlayer', plugin, 'analytics', NAMESPACE);
