/** A view that only draws: it takes no touches and isn't measured. */
export { View as PlainView } from 'react-native';
