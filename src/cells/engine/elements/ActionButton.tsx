/*
 * Draws a button whose icon follows the state that an action plugin reports for an entry. The
 * plugin is looked up by its identifier, and useEntryAction supplies the entry's state, its
 * availability and the press handler. A plugin without initialEntryState is handed to
 * SelectionButton instead.
 */
import type { ComponentType } from 'react';
import { type ImageStyle, Pressable } from 'react-native';
import type { EntryState } from '../../../core/types/plugin';
import { masterCellLogger } from '../masterCellLogger';
import { useAction } from '../useActions';
import { useEntryAction } from '../useEntryAction';
import { type ActionAsset, iconOfFlavour, iconOfSource } from './actionAssets';
import { ImageElement } from './ImageElement';
import { SelectionButton } from './SelectionButton';
import { type TouchableProps, touchable } from './touchable';

export interface ActionButtonProps extends TouchableProps {
  readonly action: { readonly identifier: string };
  readonly asset?: ActionAsset;
  /** Chooses one of the plugin's icons: "flavour_1" is the first. */
  readonly flavour?: string;
}

/** A button that shows an action plugin's state for one entry. A press runs the plugin's action. */
export function ActionButton({ action: { identifier }, asset, flavour, ...props }: ActionButtonProps) {
  const action = useAction(identifier);
  // Called before the early returns, even when there is no plugin, because hooks must run in the
  // same order on every render.
  const { entryState, isAvailable, invoke } = useEntryAction(action, props.item);

  if (!action) {
    masterCellLogger.warning(
      `You're missing an action plugin(${identifier}) required by your button.  \n Button can't be displayed`,
    );
    return null;
  }
  if (!action.initialEntryState) return <SelectionButton {...props} asset={asset} plugin={action} />;
  if (!isAvailable) return null;
  return (
    <Pressable {...touchable(props)} onPress={invoke}>
      {actionIcon({ entryState, asset, flavour, style: props.style as ImageStyle })}
    </Pressable>
  );
}

interface ActionIcon extends Pick<ActionButtonProps, 'asset' | 'flavour'> {
  readonly entryState: EntryState | undefined;
  readonly style: ImageStyle | undefined;
}

/**
 * Chooses the icon in this order: a component from the plugin's state, an address from that state,
 * then the button's own asset for the on or off state.
 */
function actionIcon({ entryState, asset, flavour, style }: ActionIcon) {
  const icon = entryState?.asset;
  // A component is recognised by exclusion, because React components made with memo or forwardRef
  // are objects and not functions.
  if (icon && typeof icon !== 'string' && !Array.isArray(icon)) {
    const Icon = icon as ComponentType<{ width: number; height: number; flavour?: string }>;
    return <Icon width={44} height={44} flavour={flavour} />;
  }

  // An empty result counts as no icon, so the asset's source is used. The asset's props are spread
  // last and can replace the style and the address.
  const uri = icon ? iconOfFlavour(icon as string | readonly string[], flavour) : undefined;
  // a plain call, because ImageElement has no hooks, and fewer components make long rows faster
  return ImageElement({
    fadeDuration: 0,
    style: asset?.style ?? style,
    uri: uri || iconOfSource(asset?.src, Boolean(entryState?.state)),
    ...asset?.props,
  });
}
