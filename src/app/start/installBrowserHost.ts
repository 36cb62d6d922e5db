// A module of its own, since the host must stand before the app's other modules run.
import { publishedApp } from '../../config/settings';
import { installBrowserHost } from '../../host/browser/install';

installBrowserHost(publishedApp);
