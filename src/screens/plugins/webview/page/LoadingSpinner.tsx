/*
 * Centres a spinner over its whole parent, small unless the caller asks for another size. The box
 * is positioned absolutely, so it takes no room in the layout.
 */
import { type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { Spinner } from '../../../../core/theme/Spinner';

export const LoadingSpinner = ({ size = 'small' }: Pick<ActivityIndicatorProps, 'size'>) => (
  <View style={styles.box}>
    <Spinner size={size} />
  </View>
);

const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
