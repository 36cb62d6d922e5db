/*
 * Installs the native modules as the host when imported, and has React Native wrap root components
 * in `PressGuard`.
 */
import { AppRegistry } from 'react-native';
import { installHost } from '../host';
import { nativeModules } from './modules';
import { PressGuard } from './PressGuard';

installHost(nativeModules);
AppRegistry.setWrapperComponentProvider(() => PressGuard);
