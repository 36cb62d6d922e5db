/*
 * Declares the same component for televisions, under the identifier of the mobile manifest and
 * with its rules and data. The styles are listed anew: there are no switches for snapping or
 * scaling, so the cells have a fixed width. The publishing details fall back to those of Android
 * TV if `publishedFor` returns nothing for the three named platforms.
 */
import { colour, number } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../core/plugins/publishedFor';
import { componentConfiguration, frameFields } from '../common/manifestFields';
import { indicatorFields } from './indicatorConfiguration';
import { manifest as mobileManifest } from './manifest';

/**
 * Named one by one because a spread of the whole manifest would also bring in properties that
 * shouldn't be taken over unnoticed.
 */
const { type, identifier, name, ui_frameworks, manifest_version, dependency_version, rules, data } =
  mobileManifest;

/**
 * Twice the initial width of the mobile manifest, which is 200.
 */
export const USUAL_CELL_WIDTH = 400;

/** An empty margin, padding or gutter takes the value of the theme. */
export const manifest = {
  type,
  identifier,
  name,
  ui_frameworks,
  manifest_version,
  dependency_version,
  targets: ['tv'],
  ...(publishedFor('tvos', 'samsung_tv', 'lg_tv') ?? PUBLISHED.android_tv),
  styles: {
    fields: [
      componentConfiguration([
        number('component_anchor_point_y', 'Anchor point', null),
        ...frameFields,
        number('component_gutter_horizontal', 'Gutter', null),
        colour('component_background_color', 'Background', 'rgba(255, 255, 255, 0)'),
        number('horizontal_list_cell_width', 'Cell width', USUAL_CELL_WIDTH),
        ...indicatorFields('tv', { scale: 2, white: '239, 239, 239' }),
      ]),
    ],
  },
  rules,
  data,
} as const satisfies Manifest;
