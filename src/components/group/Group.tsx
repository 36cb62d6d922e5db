import { View } from 'react-native';
import type { UIComponentProps } from '../../screens/river/types';
import { keyOfEntry } from '../common/keyOfEntry';
import { GroupItem } from './GroupItem';
import { useGroupItems } from './useGroupItems';

/** Shows the group's children one below the other. The children share the entries of the group's feed. */
export function Group(props: UIComponentProps) {
  const { frame, items } = useGroupItems(props);
  if (items.length === 0) return null;
  return (
    <View style={frame}>
      {items.map((item, index) => (
        <GroupItem key={keyOfEntry(item.component, index)} {...item} />
      ))}
    </View>
  );
}
