import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whenDrawn } from '../../core/late/whenDrawn';
import type { ConnectionBarProps } from './ConnectionBar';

/** The first screen's, which opens as a start tells that the device is online. */
const HEAD_START = 200;

const ConnectionBar = whenDrawn(async () => (await import('./ConnectionBar')).ConnectionBar);

/** Draws its children, and a bar that slides down over them. */
export function NotificationView({
  children,
  hidden = true,
  online = true,
  dismiss,
}: Partial<ConnectionBarProps> & { readonly children?: ReactNode }) {
  const [isUsed, setUsed] = useState(false);
  useEffect(() => {
    if (hidden || isUsed) return;
    const timer = setTimeout(() => setUsed(true), HEAD_START);
    return () => clearTimeout(timer);
  }, [hidden, isUsed]);

  return (
    <View style={styles.fill}>
      <View style={styles.fill}>{children}</View>
      {isUsed ? <ConnectionBar hidden={hidden} online={online} dismiss={dismiss} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
