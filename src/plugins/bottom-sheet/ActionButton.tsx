import { View } from 'react-native';
import { labelNamed } from '../../cells/engine/cellUtils';
import { useAction } from '../../cells/engine/useActions';
import { useEntryAction } from '../../cells/engine/useEntryAction';
import { PressArea } from '../../core/focus/PressArea';
import { getItemProps } from './elementProps';
import { ItemIcon } from './ItemIcon';
import { ItemLabel } from './ItemLabel';
import type { ActionPlugin } from './listedPlugins';
import type { SheetProps } from './types';

interface Props extends Pick<SheetProps, 'entry' | 'configuration' | 'width'> {
  readonly plugin: ActionPlugin;
}

/** A row of the sheet: shows an action, and runs it when pressed. The sheet stays open. */
export function ActionButton({ plugin, entry, configuration, width }: Props) {
  const action = useAction(plugin.identifier);
  const { entryState, availability, invoke } = useEntryAction(action, entry, 'toast');
  const { style, backgroundColor, focusedBackgroundColor } = getItemProps(configuration, width);

  // this row also disappears if the plugin answers undefined; other buttons disappear only if it answers false
  if (!availability) return null;
  return (
    <View style={{ maxWidth: width }}>
      <PressArea
        onPress={invoke}
        style={(isActive) => [
          { flexDirection: 'row', backgroundColor: isActive ? focusedBackgroundColor : backgroundColor },
          style,
        ]}
      >
        {(isActive) => (
          <>
            <ItemIcon asset={entryState?.asset} configuration={configuration} />
            <ItemLabel
              label={labelNamed('label_1', entryState?.label) || String(plugin.module?.actionName)}
              isActive={isActive}
              configuration={configuration}
              width={width}
            />
          </>
        )}
      </PressArea>
    </View>
  );
}
