/** A text that only draws: it takes no touches and isn't measured. */
export { Text as PlainText } from 'react-native';
