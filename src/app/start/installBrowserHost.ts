// A separate module, because the host must be installed before the app's other modules run.
import { publishedApp } from '../../config/settings';
import { installBrowserHost } from '../../host/browser/install';

installBrowserHost(publishedApp);
