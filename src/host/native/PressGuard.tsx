import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { isLeftover } from '../secondPress';

/** Keeps the second touch of a double tap from the app if the first touch has already changed the content. */
export const PressGuard = ({ children }: { children?: ReactNode }) => (
  <View style={styles.fill} onStartShouldSetResponderCapture={takesTouch}>
    {children}
  </View>
);

const takesTouch = ({ nativeEvent }: GestureResponderEvent) =>
  isLeftover(nativeEvent.timestamp, nativeEvent.pageX, nativeEvent.pageY);

const styles = StyleSheet.create({ fill: { flex: 1 } });
