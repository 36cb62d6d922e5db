import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InertViewProps } from './InertView.types';

export function InertView({ isInert, children }: InertViewProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    // browsers from before 2022 ignore `inert`: without the focus, the children at least receive no keys
    if (isInert && element.contains(focused)) focused?.blur();
    element.inert = isInert;
  }, [isInert]);

  return (
    <View ref={view} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
