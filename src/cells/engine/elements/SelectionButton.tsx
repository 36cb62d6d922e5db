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

/** The button of an action plugin that reports no state for an entry, but lists the entries that it holds. */
export function SelectionButton({ plugin, asset, ...props }: SelectionButtonProps) {
  const { item } = props;
  const isSelected = plugin.masterCell?.isSelected?.(item) ?? holdsEntry(plugin.state, item);
  const press = () => {
    if (plugin.invokeAction) plugin.invokeAction(item);
    else if (isSelected) plugin.removeFavourite?.(item);
    else plugin.addFavourite?.(item);
  };

  return (
    <Pressable {...touchable(props)} onPress={press}>
      <ImageElement style={asset?.style} uri={iconOfSource(asset?.src, isSelected)} {...asset?.props} />
    </Pressable>
  );
}

/** Compares entries in their stored form, which has no functions and no undefined fields. */
function holdsEntry(entries: unknown, entry: PipesEntry): boolean {
  const asStored = (held: unknown) => JSON.parse(JSON.stringify(held));
  return (
    Array.isArray(entries) &&
    entries.some((held) => held?.id === entry.id && isEqual(asStored(held), asStored(entry)))
  );
}
