/*
 * Leaves a gap of 12 between neighbours in a row.
 */
import { View } from 'react-native';

const horizontalSeparatorWidth = 12;

export const HorizontalSeparator = () => <View style={{ width: horizontalSeparatorWidth }} />;
