import type { Section } from '../../../core/types/configuration';
import { getAspectRatio, getHeight } from '../../engine/cellUtils';

export interface PictureSize {
  readonly aspectRatio: number;
  /** Without border, margins and paddings. */
  readonly width: number;
  readonly height: number;
  /** With border, margins and paddings. */
  readonly outerWidth: number;
  readonly outerHeight: number;
}

/** The size of a picture that fills the cell's width together with its border and margins. */
export function pictureInCell(cellWidth: number, settings: Section): PictureSize {
  const aspectRatio = aspectRatioOf(settings);
  const { across, down } = around(settings, ['margin']);
  const width = cellWidth - across;
  const height = getHeight(width, aspectRatio);
  return { aspectRatio, width, height, outerWidth: cellWidth, outerHeight: height + down };
}

/** The size of a picture with a configured width. Border, margins and paddings are added to that width. */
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
