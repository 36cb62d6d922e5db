/*
 * Describes the share plugin's settings, their defaults and its supported platforms. The provider
 * passes this manifest to `usePluginConfiguration`.
 */
import { picture, text } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import { publishedFor } from '../../core/plugins/publishedFor';
import { svgImage } from '../../host/views/svgImage';

/**
 * Registration and the configuration lookup both use this identifier, so they stay in step.
 */
export const SHARE_ACTION = 'native_share_action';

const VERSION = '6.0.1-rc.4';

/**
 * Draws the default icon in the given stroke colour, which lets both flavours share one shape.
 */
const arrow = (colour: string) =>
  svgImage(
    '0 0 132 132',
    `<path d="M66 82V28M48 45l18-18 18 18M44 58h-8v46h60V58h-8" fill="none" stroke="${colour}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/**
 * The field keys here must match the names that the provider takes from `configurationFields`.
 */
const flavour1 = [picture('flavour_1_share_asset', 'Share asset', arrow('#fff'))] as const;
const flavour2 = [picture('flavour_2_share_asset', 'Share asset', arrow('#1d2333'))] as const;

export const manifest = {
  identifier: SHARE_ACTION,
  name: 'Native Share Cell Button',
  type: 'general',
  targets: ['mobile'],
  dependency_version: VERSION,
  manifest_version: VERSION,
  ...publishedFor('ios', 'android'),
  general: { fields: [] },
  custom_configuration_fields: [
    text('share_message', 'Share message'),
    fieldsGroup('Assets - Flavour 1', '', flavour1),
    fieldsGroup('Assets - Flavour 2', '', flavour2),
  ],
  localizations: {
    fields: [text('share_label', 'Share label', 'Share')],
  },
} as const;
