import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '../../../core/focus/PressArea';
import { MIRRORED } from '../../../core/layout/mirrored';
import { useIsRTL } from '../../../core/utils/localization';
import { Picture } from '../../../host/views/Picture';
import type { IconProps } from '../icons';

interface Props {
  readonly testID: string;
  /** The address of a picture. Without a picture, `Drawing` is shown in `color`. */
  readonly icon: unknown;
  readonly Drawing: ComponentType<IconProps>;
  readonly color: string;
  /** The icon points to one side, so it is mirrored for languages that are written from right to left. */
  readonly hasDirection?: boolean;
  readonly onPress: () => void;
}

export function SearchBarButton({ testID, icon, Drawing, color, hasDirection, onPress }: Props) {
  const isMirrored = useIsRTL() && hasDirection;
  return (
    <PressArea
      testID={testID}
      accessibilityLabel={testID}
      onPress={onPress}
      style={() => [styles.area, isMirrored && MIRRORED]}
    >
      {() =>
        icon ? <Picture uri={String(icon)} style={styles.icon} fadeDuration={0} /> : <Drawing fill={color} />
      }
    </PressArea>
  );
}

const styles = StyleSheet.create({
  area: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 40, height: 40 },
});
