/*
 * Turns a television cell's manifest function and view tree into a cell builder. The manifest is
 * generated with the shared `VERSION`, and the focusable views are registered as components for
 * the tree. The view tree and the states go to `powerCell` unchanged.
 */
import type { ViewStyle } from 'react-native';
import type { Manifest } from '../../../core/manifest/types';
import { generateManifest } from '../../../core/plugins/lookup';
import { FocusableContainerView } from '../../engine/elements/FocusableContainerView';
import { FocusableView } from '../../engine/elements/FocusableView';
import type { CellState } from '../../engine/types';
import { powerCell, type ViewTree } from '../../power/frame/powerCell';
import { VERSION } from '../../versions';

interface TelevisionCell {
  readonly manifest: (options: { platform?: string; version: string }) => Manifest;
  readonly viewTree: ViewTree;
  readonly states?: readonly CellState[];
  /**
   * Spread after the defaults, so it can replace `flex` and `alignItems`.
   */
  readonly containerStyle?: ViewStyle;
}

/** Makes a cell builder for televisions. The elements of its cells are not stretched to the cell's width. */
export const televisionCell = ({ manifest, containerStyle, ...cell }: TelevisionCell) =>
  powerCell({
    manifest: generateManifest({ manifestConfig: manifest, version: VERSION }),
    components: { FocusableContainerView, FocusableView },
    containerStyle: { flex: 1, alignItems: 'flex-start', ...containerStyle },
    ...cell,
  });
