import { StyleSheet } from 'react-native';
import { PROPERTIES_STANDARD } from 'react-native-web/dist/exports/StyleSheet/preprocess.js';

/**
 * In right-to-left layouts, React Native mirrors `left` and `right`. react-native-web mirrors only properties
 * whose names contain start and end, so this table translates the names.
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

// the original `absoluteFill` still has the old names, and would override styles that come after it
const { fill } = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill } });
Object.assign(StyleSheet, { absoluteFill: fill });
