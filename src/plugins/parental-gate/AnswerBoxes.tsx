import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Unmirrored } from '../../core/layout/Unmirrored';
import type { getStyles } from './getStyles';

interface Props {
  readonly length: number;
  readonly digits: readonly number[];
  readonly styles: ReturnType<typeof getStyles>;
  /** Shown to the right of the second box. */
  readonly children: ReactNode;
}

/** One box for each digit of the answer. The boxes run from left to right in every language. */
export function AnswerBoxes({ length, digits, styles, children }: Props) {
  const box = (position: number) => (
    <View style={styles.mathLabel} testID="parent_lock_digit">
      <Text style={styles.mathText}>{digits[position]}</Text>
    </View>
  );
  return (
    <Unmirrored style={styles.inputContainer}>
      {length === 1 ? (
        <View style={styles.centerContainer}>{box(0)}</View>
      ) : (
        <>
          <View style={styles.leftSideContainer}>{box(0)}</View>
          <View style={styles.rightSideContainer}>
            {box(1)}
            {children}
          </View>
        </>
      )}
    </Unmirrored>
  );
}
