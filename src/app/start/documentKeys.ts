import type { RuntimeConfigurationUrls } from '../../core/types/configuration';

const COMMON_KEYS = [
  'styles_url',
  'remote_configurations_url',
  'plugin_configurations_url',
  'pipes_endpoints_url',
] as const;
const PHONE_KEYS = { layoutKey: 'layout_url', cellKey: 'cell_styles_url' } as const;
const TABLET_KEYS = { layoutKey: 'tablet_layout_url', cellKey: 'tablet_cell_styles_url' } as const;

/**
 * Returns the keys of the documents that the device loads. A layout and its cell styles belong together: a
 * tablet loads those of the phone unless both are published for tablets.
 */
export function documentKeys(urls: RuntimeConfigurationUrls, isTablet: boolean) {
  const hasTabletPair = urls.tablet_layout_url && urls.tablet_cell_styles_url;
  return { commonKeys: COMMON_KEYS, ...(isTablet && hasTabletPair ? TABLET_KEYS : PHONE_KEYS) };
}
