/** The elements of SVG drawings. */
export { Circle, Defs, default as Svg, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
