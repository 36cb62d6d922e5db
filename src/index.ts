import 'react-native-url-polyfill/auto';
import './host/native/install';
import './app/entry';
