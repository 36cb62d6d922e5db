import { StyleSheet } from 'react-native';
import { PROPERTIES_STANDARD } from 'react-native-web/dist/exports/StyleSheet/preprocess.js';

/**
 * Devices take left for the edge where a row starts and right for the one where it ends. The page's toolkit does so
 * only with the edges that are named start and end.
 */
Object.assign(PROPERTIES_STANDARD, {
  left: 'insetInlineStart',
  right: 'insetInlineEnd',
  marginLeft: 'marginInlineStart',
  marginRight: 'marginInlineEnd',
  paddingLeft: 'paddingInlineStart',
  paddingRight: 'paddingInlineEnd',
  borderLeftWidth: 'borderInlineStartWidth',
  borderRightWidth: 'borderInlineEndWidth',
  borderLeftColor: 'borderInlineStartColor',
  borderRightColor: 'borderInlineEndColor',
  borderTopLeftRadius: 'borderStartStartRadius',
  borderTopRightRadius: 'borderStartEndRadius',
  borderBottomLeftRadius: 'borderEndStartRadius',
  borderBottomRightRadius: 'borderEndEndRadius',
});

// made before the edges had these names, it would win over styles that come after it
const { fill } = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill } });
Object.assign(StyleSheet, { absoluteFill: fill });
