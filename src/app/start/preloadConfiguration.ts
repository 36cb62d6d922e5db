// The browser runs this while it still loads the other scripts, so this module imports no components.
import { runtimeConfigurationUrls, televisionConfigurationUrls } from '../../config/runtimeConfigurationUrls';
import { isTabletWindow } from '../../core/utils/deviceShape';
import { isTV } from '../../core/utils/platform';
import { documentKeys } from './documentKeys';
import { askAhead } from './fetchDocument';

const urls = isTV() ? televisionConfigurationUrls : runtimeConfigurationUrls;
const { commonKeys, layoutKey, cellKey } = documentKeys(urls, isTabletWindow());

for (const key of [...commonKeys, layoutKey, cellKey]) {
  const url = urls[key];
  if (url) askAhead(url);
}
