/*
 * Chooses how to draw a cell's action button. A plugin with initialEntryState gets an
 * ActionButton, any other plugin gets the SelectionButton below, and a missing plugin gives a
 * warning and no button.
 */
import { isEqual } from 'es-toolkit';
import type { PipesEntry } from '../../../core/types/feed';
import type { ActionContextValue } from '../../../core/types/plugin';
import { masterCellLogger } from '../masterCellLogger';
import { useAction } from '../useActions';
import { ActionButton, type ActionButtonProps } from './ActionButton';
import { ActionTouchable } from './ActionTouchable';
import { iconOfSource } from './actionAssets';
import { ImageElement } from './ImageElement';

/** A cell's button for the action plugin that it names. */
export function Button(props: ActionButtonProps) {
  const { identifier } = props.action;
  const action = useAction(identifier);

  if (!action) {
    masterCellLogger.warning(
      `You're missing an action plugin(${identifier}) required by your button.  \n Button can't be displayed`,
    );
    return null;
  }
  // ActionButton looks the plugin up again, so it needs only the props.
  if (action.initialEntryState) return <ActionButton {...props} />;
  return <SelectionButton {...props} plugin={action} />;
}

/** For a plugin that tells no state for an entry, only which entries it holds. */
function SelectionButton({
  item,
  asset,
  plugin,
  action: _action,
  flavour: _flavour,
  ...touchable
}: ActionButtonProps & { plugin: ActionContextValue }) {
  // An answer of false from the plugin is final. The stored entries are searched only when it
  // gives no answer.
  const isSelected = plugin.masterCell?.isSelected?.(item) ?? holdsEntry(plugin.state, item);
  const toggle = isSelected ? plugin.removeFavourite : plugin.addFavourite;

  // The plugin's own invokeAction goes before adding or removing. When the plugin has none of
  // these functions, a press does nothing.
  return (
    <ActionTouchable {...touchable} item={item} onPress={() => void (plugin.invokeAction ?? toggle)?.(item)}>
      <ImageElement style={asset?.style} uri={iconOfSource(asset?.src, isSelected)} {...asset?.props} />
    </ActionTouchable>
  );
}

/** Functions and absent fields do not count. */
function holdsEntry(entries: unknown, entry: PipesEntry): boolean {
  // Both sides go through JSON, so { id: 'a', title: undefined } equals a stored { id: 'a' }. All
  // remaining fields must match, not just the id.
  const stored = JSON.parse(JSON.stringify(entry));
  return (
    Array.isArray(entries) &&
    JSON.parse(JSON.stringify(entries)).some((held: unknown) => isEqual(held, stored))
  );
}
