// The browser runs this while it still loads the other scripts, so this module imports no components.
import { runtimeConfigurationUrls, televisionConfigurationUrls } from '../../config/runtimeConfigurationUrls';
import { isTabletWindow } from '../../core/utils/deviceShape';
import { isTV } from '../../core/utils/platform';
import { askAhead } from './fetchDocument';

const { cell_styles_url, tablet_cell_styles_url, tablet_layout_url, ...shared } = isTV()
  ? televisionConfigurationUrls
  : runtimeConfigurationUrls;
const own = isTabletWindow() ? [tablet_layout_url, tablet_cell_styles_url] : [cell_styles_url];

for (const url of [...Object.values(shared), ...own]) if (url) askAhead(url);
