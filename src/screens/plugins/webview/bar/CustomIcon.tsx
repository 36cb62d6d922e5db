/*
 * Shows a picture at the given size inside a box that stays 40 by 40, so its place in a row is
 * constant.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../../host/views/Picture';

interface Props {
  readonly width: number;
  readonly height: number;
  /** The picture's address. */
  readonly source: string;
}

export const CustomIcon = ({ width, height, source }: Props) => (
  <View style={styles.box}>
    <Picture uri={source} fadeDuration={0} style={{ width, height }} />
  </View>
);

const styles = StyleSheet.create({ box: { width: 40, height: 40 } });
