import { installHost } from '../host';
import { browserModules } from './modules';

installHost(browserModules);
