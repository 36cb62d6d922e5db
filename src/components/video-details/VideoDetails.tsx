import { View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { UIComponentProps } from '../../screens/river/types';
import { wholeFrame } from '../common/frame';
import { PressableCell } from '../common/PressableCell';
import { useComponentStyle } from '../common/useComponentStyle';
import { useReportOnMount } from '../common/useReportOnMount';
import { manifest } from './manifest';

/** Shows the entry that plays in the video modal. A press does nothing, because the entry is already open. */
export function VideoDetails({ component, CellRenderer, onLoadFinished }: UIComponentProps) {
  const style = useComponentStyle(component, manifest);
  const { item } = useNavigation().videoModalState;

  useReportOnMount(onLoadFinished);

  if (!item) return null;
  return (
    <View style={wholeFrame(style)}>
      <PressableCell item={item} component={component} CellRenderer={CellRenderer} />
    </View>
  );
}
