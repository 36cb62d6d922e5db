import { compact } from 'es-toolkit';
import type { Section } from '../../../core/types/configuration';
import type { CellElement, CellState, ElementStyle } from '../../engine/types';
import { Z_INDEX_LEVEL } from '../../power/frame/boxStyles';
import {
  BackgroundImage,
  ContentBadge,
  getBadgeUrl,
  ImageOverlay,
  LockBadge,
  RuntimeLabel,
} from '../../power/frame/imageElements';
import type { ViewTreeInput } from '../../power/frame/powerCell';
import { border, letters, margins, radius } from './elementStyles';
import type { PictureSize } from './pictureSize';

/** The entry's picture, covered by the overlay picture if the cell style has one. */
export function picture(
  settings: Section,
  { width, height }: PictureSize,
  overlayPlace: ElementStyle = {},
): readonly CellElement[] {
  // the height is rounded, because lists add up the heights of their rows in whole pixels
  const shape = { width, height: Math.round(height), borderRadius: radius(settings, 'image') };
  return compact([
    BackgroundImage(settings, settings.image_placeholder_image, {
      ...shape,
      backgroundColor: settings.image_placeholder_color,
    }),
    ImageOverlay(settings.image_overlay, { ...shape, ...overlayPlace, zIndex: Z_INDEX_LEVEL[1] }),
  ]);
}

/** The badges and the duration on top of the entry's picture. */
export const badges = ({ settings, state, isRTL }: ViewTreeInput): readonly CellElement[] =>
  compact([
    ContentBadge({
      settings,
      isRTL,
      badgeOf: getBadgeUrl(settings, {
        prefix: 'content_badge_',
        suffix: state === 'focused' ? '_focused' : '',
      }),
    }),
    LockBadge({ settings, isRTL }),
    settings.runtime_label_enable === true &&
      RuntimeLabel(settings, 'runtime_label', letters(settings, 'runtime_label'), {
        numberOfLines: settings.text_label_1_number_of_lines,
      }),
  ]);

/** A border around the picture and its margins. */
export const pictureFrame = (
  settings: Section,
  state: CellState,
  elements: readonly CellElement[],
): CellElement => ({
  type: 'View',
  style: border(settings, state, 'image'),
  elements: [{ type: 'View', style: { overflow: 'hidden', ...margins(settings, 'image') }, elements }],
});
