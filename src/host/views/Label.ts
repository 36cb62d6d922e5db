export { Text as Label } from 'react-native';
