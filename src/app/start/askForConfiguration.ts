import { runtimeConfigurationUrls, televisionConfigurationUrls } from '../../config/runtimeConfigurationUrls';
import { askAhead } from '../../core/utils/askAhead';
import { isTV } from '../../core/utils/platform';

const urls = isTV() ? televisionConfigurationUrls : runtimeConfigurationUrls;

// the rest of the script takes longer to run than these take to arrive
askAhead([
  urls.layout_url,
  urls.plugin_configurations_url,
  urls.cell_styles_url,
  urls.remote_configurations_url,
  urls.styles_url,
  urls.pipes_endpoints_url,
]);
