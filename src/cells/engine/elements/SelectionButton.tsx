import { isEqual } from 'es-toolkit';
import { Pressable } from 'react-native';
import type { PipesEntry } from '../../../core/types/feed';
import type { ActionPluginContext } from '../../../core/types/plugin';
import { type ActionAsset, iconOfSource } from './actionAssets';
import { ImageElement } from './ImageElement';
import { type TouchableProps, touchable } from './touchable';

interface SelectionButtonProps extends TouchableProps {
  readonly plugin: ActionPluginContext;
  readonly asset?: ActionAsset;
}

/** For a plugin that tells no state for an entry, only which entries it holds. */
export function SelectionButton({ plugin, asset, ...props }: SelectionButtonProps) {
  const { item } = props;
  const isSelected = plugin.masterCell?.isSelected?.(item) ?? holdsEntry(plugin.state, item);
  const toggle = isSelected ? plugin.removeFavourite : plugin.addFavourite;

  return (
    <Pressable {...touchable(props)} onPress={() => void (plugin.invokeAction ?? toggle)?.(item)}>
      <ImageElement style={asset?.style} uri={iconOfSource(asset?.src, isSelected)} {...asset?.props} />
    </Pressable>
  );
}

/** Functions and absent fields do not count. */
function holdsEntry(entries: unknown, entry: PipesEntry): boolean {
  const asStored = (held: unknown) => JSON.parse(JSON.stringify(held));
  return (
    Array.isArray(entries) &&
    entries.some((held) => held?.id === entry.id && isEqual(asStored(held), asStored(entry)))
  );
}
