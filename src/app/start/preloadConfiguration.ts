import { runtimeConfigurationUrls, televisionConfigurationUrls } from '../../config/runtimeConfigurationUrls';
import { isTabletWindow } from '../../core/utils/dimensions';
import { isTV } from '../../core/utils/platform';

const { cell_styles_url, tablet_cell_styles_url, tablet_layout_url, ...shared } = isTV()
  ? televisionConfigurationUrls
  : runtimeConfigurationUrls;
const own = isTabletWindow() ? [tablet_layout_url, tablet_cell_styles_url] : [cell_styles_url];

// the browser fetches them while the app is first drawn, and answers the app's requests with them
for (const href of [...Object.values(shared), ...own]) {
  if (!href) continue;
  const link = { rel: 'preload', as: 'fetch', crossOrigin: 'anonymous', href };
  document.head.append(Object.assign(document.createElement('link'), link));
}
