import { StyleSheet } from 'react-native';
import { PressArea } from '../../../core/focus/PressArea';
import { Picture } from '../../../host/views/Picture';

interface Props {
  readonly testID: string;
  /** A picture's address. */
  readonly icon: unknown;
  readonly onPress: () => void;
}

export const SearchBarButton = ({ testID, icon, onPress }: Props) => (
  <PressArea testID={testID} accessibilityLabel={testID} onPress={onPress} style={() => styles.area}>
    {() => (icon ? <Picture uri={String(icon)} style={styles.icon} fadeDuration={0} /> : null)}
  </PressArea>
);

const styles = StyleSheet.create({
  area: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 40, height: 40 },
});
