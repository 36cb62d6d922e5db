import { Fragment } from 'react';
import { View } from 'react-native';
import type { UIComponentProps } from '../../screens/river/types';
import { keyOfEntry } from '../common/keyOfEntry';
import { ListEdge } from '../common/ListEdge';
import { GroupItem } from './GroupItem';
import { useGroupItems } from './useGroupItems';

/** Shows the group's children one below the other. The children share the entries of the group's feed. */
export function Group(props: UIComponentProps) {
  const { frame, items, pagingIndex, onPagingChildSeen } = useGroupItems(props);
  if (items.length === 0) return null;
  return (
    <View style={frame}>
      {items.map((item, index) => (
        <Fragment key={keyOfEntry(item.component, index)}>
          {index === pagingIndex ? <ListEdge onSeen={onPagingChildSeen} /> : null}
          <GroupItem {...item} />
        </Fragment>
      ))}
    </View>
  );
}
