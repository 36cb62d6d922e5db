import type { ComponentType } from 'react';
import type { ImageStyle } from 'react-native';
import type { EntryState } from '../../../core/types/plugin';
import { useActionState } from '../useActionState';
import { useAction } from '../useActions';
import { ActionTouchable, type ActionTouchableProps } from './ActionTouchable';
import { type IconSource, iconOfFlavour, iconOfSource } from './actionAssets';
import type { ElementImageViewProps } from './ElementImageView';
import { ImageElement } from './ImageElement';

export interface ActionAsset {
  readonly style?: ImageStyle;
  /** Shown when the plugin has no icon for the flavour. */
  readonly src?: IconSource;
  readonly props?: Partial<ElementImageViewProps> & { readonly placeholderImage?: string | null };
}

export interface ActionButtonProps extends ActionTouchableProps {
  readonly action: { readonly identifier: string };
  readonly asset?: ActionAsset;
  /** "flavour_" and the position of the wanted icon. */
  readonly flavour?: string;
}

/** An action plugin's button for one entry: shows the plugin's state and runs its action. */
export function ActionButton({
  item,
  action: { identifier },
  asset,
  flavour,
  ...touchable
}: ActionButtonProps) {
  const { entryState, isAvailable, invoke } = useActionState(useAction(identifier), item);

  if (!isAvailable) return null;
  return (
    <ActionTouchable {...touchable} item={item} onPress={invoke}>
      <ActionIcon
        entryState={entryState}
        asset={asset}
        flavour={flavour}
        style={touchable.style as ImageStyle}
      />
    </ActionTouchable>
  );
}

interface ActionIconProps extends Pick<ActionButtonProps, 'asset' | 'flavour'> {
  readonly entryState: EntryState | undefined;
  readonly style: ImageStyle | undefined;
}

function ActionIcon({ entryState, asset, flavour, style }: ActionIconProps) {
  const icon = entryState?.asset;
  if (icon && typeof icon !== 'string' && !Array.isArray(icon)) {
    const Icon = icon as ComponentType<{ width: number; height: number; flavour?: string }>;
    return <Icon width={44} height={44} flavour={flavour} />;
  }

  const uri = icon ? iconOfFlavour(icon as string | readonly string[], flavour) : undefined;
  return (
    <ImageElement
      fadeDuration={0}
      style={asset?.style ?? style}
      uri={uri || iconOfSource(asset?.src, Boolean(entryState?.state))}
      {...asset?.props}
    />
  );
}
