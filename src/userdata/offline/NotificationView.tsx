import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConnectionBar, type ConnectionBarProps } from './ConnectionBar';

/**
 * Renders its children, and a bar that slides down over them. The bar's code is loaded at the start, because
 * it could not be loaded without a network.
 */
export function NotificationView({
  children,
  hidden = true,
  online = true,
  dismiss,
}: Partial<ConnectionBarProps> & { readonly children?: ReactNode }) {
  const [isUsed, setUsed] = useState(false);
  if (!hidden && !isUsed) setUsed(true);

  return (
    <View style={styles.fill}>
      <View style={styles.fill}>{children}</View>
      {isUsed ? <ConnectionBar hidden={hidden} online={online} dismiss={dismiss} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
