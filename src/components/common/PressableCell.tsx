import type { StyleProp, ViewStyle } from 'react-native';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { PlainView } from '../../host/views/PlainView';
import { PressBox } from '../../host/views/PressBox';
import { ComponentBorder } from '../../screens/river/ComponentBorder';
import type { UIComponentProps } from '../../screens/river/types';

export interface PressableCellProps {
  readonly item: PipesEntry;
  readonly component: UIComponentRecord;
  readonly CellRenderer: UIComponentProps['CellRenderer'];
  readonly disabled?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress?: () => void;
}

/** An entry's cell, drawn as focused while a finger is on it. */
export function PressableCell({
  item,
  component,
  CellRenderer,
  disabled = component.rules?.component_cells_selectable === false,
  style,
  onPress,
}: PressableCellProps) {
  return (
    <ComponentBorder component={component} subject={item} fallback={<PlainView style={style} />}>
      <PressBox
        accessible={false}
        disabled={disabled}
        onPress={onPress}
        style={style}
        testID={String(item.id)}
      >
        {(isPressed) => <CellRenderer item={item} state={isPressed ? 'focused' : 'default'} />}
      </PressBox>
    </ComponentBorder>
  );
}
