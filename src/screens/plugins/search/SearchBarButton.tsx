import { StyleSheet } from 'react-native';
import { PressArea } from '../../../core/focus/PressArea';
import { MIRRORED } from '../../../core/layout/mirrored';
import { useIsRTL } from '../../../core/utils/localization';
import { Picture } from '../../../host/views/Picture';

interface Props {
  readonly testID: string;
  /** A picture's address. */
  readonly icon: unknown;
  /** The icon points somewhere, so it turns where the app runs from the right. */
  readonly hasDirection?: boolean;
  readonly onPress: () => void;
}

export function SearchBarButton({ testID, icon, hasDirection, onPress }: Props) {
  const isMirrored = useIsRTL() && hasDirection;
  return (
    <PressArea
      testID={testID}
      accessibilityLabel={testID}
      onPress={onPress}
      style={() => [styles.area, isMirrored && MIRRORED]}
    >
      {() => (icon ? <Picture uri={String(icon)} style={styles.icon} fadeDuration={0} /> : null)}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  area: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 40, height: 40 },
});
