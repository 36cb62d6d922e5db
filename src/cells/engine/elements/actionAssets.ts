import type { ImageStyle } from 'react-native';
import type { EntryState } from '../../../core/types/plugin';
import type { PictureProps } from '../../../host/views/Picture.types';
import type { CellState } from '../types';

const FIRST_FLAVOUR = 'flavour_1';

/** The address of an icon, or two addresses for the two states of an action. */
export type IconSource = string | { readonly active?: string | null; readonly inactive?: string | null };

export interface ActionAsset {
  readonly style?: ImageStyle;
  /** Shown when the plugin has no icon for the flavour. */
  readonly src?: IconSource;
  readonly props?: Partial<PictureProps> & { readonly placeholderImage?: string | null };
}

/** Returns the icon for a flavour: "flavour_1" is the first icon. A flavour past the end has no icon. */
export function iconOfFlavour(
  asset: string | readonly string[],
  flavour = FIRST_FLAVOUR,
): string | undefined {
  if (typeof asset === 'string') return asset;
  const position = Number.parseInt(flavour.replace('flavour_', ''), 10);
  return position > -1 ? asset[position - 1] : asset[0];
}

export function iconOfSource(source: IconSource | undefined, isActive: boolean): string | undefined {
  if (typeof source !== 'object') return source;
  return (isActive ? source.active : source.inactive) ?? undefined;
}

/**
 * Returns the action's icon for an image. On phones an action lists its icon's flavours, on televisions the
 * normal and the focused icon.
 */
export function extractAsset(isMobile: boolean, asset: EntryState['asset'], state?: CellState) {
  const icons = [asset].flat();
  const icon = !isMobile && state === 'focused' ? (icons[1] ?? icons[0]) : icons[0];
  return { uri: typeof icon === 'string' ? icon : undefined };
}
