import type { Section } from '../../../core/types/configuration';
import { getAspectRatio, getHeight } from '../../engine/cellUtils';

export interface PictureSize {
  readonly aspectRatio: number;
  /** The picture alone. */
  readonly width: number;
  readonly height: number;
  /** With its border and what it keeps free around it. */
  readonly outerWidth: number;
  readonly outerHeight: number;
}

/** A picture that fills the cell's width: border and margins are taken off it. */
export function pictureInCell(cellWidth: number, settings: Section): PictureSize {
  const aspectRatio = aspectRatioOf(settings);
  const { across, down } = around(settings, ['margin']);
  const width = cellWidth - across;
  const height = getHeight(width, aspectRatio);
  return { aspectRatio, width, height, outerWidth: cellWidth, outerHeight: height + down };
}

/** A picture of its own width: border, margins and paddings come on top. */
export function pictureBesideTexts(settings: Section): PictureSize {
  const aspectRatio = aspectRatioOf(settings);
  const { across, down } = around(settings, ['margin', 'padding']);
  const width = numberOf(settings.image_width);
  const height = getHeight(width, aspectRatio);
  return { aspectRatio, width, height, outerWidth: width + across, outerHeight: height + down };
}

const numberOf = (value: unknown): number => Number(value) || 0;

const aspectRatioOf = ({ image_aspect_ratio, image_aspect_ratio_custom }: Section): number =>
  getAspectRatio(image_aspect_ratio, image_aspect_ratio_custom);

function around(settings: Section, kinds: readonly ('margin' | 'padding')[]) {
  const border = 2 * numberOf(settings.image_border_size);
  const both = (one: string, other: string) =>
    kinds.reduce(
      (sum, kind) =>
        sum + numberOf(settings[`image_${kind}_${one}`]) + numberOf(settings[`image_${kind}_${other}`]),
      border,
    );
  return { across: both('left', 'right'), down: both('top', 'bottom') };
}
