import { installHost } from '../host';
import { nativeModules } from './modules';

installHost(nativeModules);
