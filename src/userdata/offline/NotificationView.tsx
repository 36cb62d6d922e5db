import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConnectionBar, type ConnectionBarProps } from './ConnectionBar';

/** Draws its children, and a bar that slides down over them. Its code is there from the start: a lost network brings none. */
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
