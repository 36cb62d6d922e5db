import { type ComponentType, useMemo } from 'react';
import { useCurrentScreenData } from '../../../core/navigation/useCurrentScreenData';
import { populateConfigurationValues } from '../../../core/theme/configurationValues';
import type { RiverRecord } from '../../../core/types/configuration';
import { useLocalizedStrings } from '../../../core/utils/localization';
import { ConfigurationContext } from './contexts';
import { IDENTIFIER } from './manifest/manifestConfig';
import { getGeneral, getLocalization, getStyles } from './manifest/sections';
import type { WebViewScreenProps } from './types';

/** Provides the page's settings. A page that was opened by a link has no settings and gets the defaults. */
export function withConfiguration(
  Component: ComponentType<WebViewScreenProps>,
): ComponentType<WebViewScreenProps> {
  return (props) => {
    const source = useConfigurationSource(props);
    const { general, styles, data } = source;
    const texts = useLocalizedStrings({ localizations: source.localizations });
    const configuration = useMemo(
      () => ({
        general: populateConfigurationValues(getGeneral(), general),
        styles: populateConfigurationValues(getStyles(), styles),
        localization: populateConfigurationValues(getLocalization(), texts),
        data,
      }),
      [general, styles, data, texts],
    );
    return (
      <ConfigurationContext value={configuration}>
        <Component {...props} />
      </ConfigurationContext>
    );
  };
}

/**
 * A hook and a river contain their own settings. An entry doesn't, and gets the settings of the current screen.
 * In a modal, the current screen is the screen below, which may show another web page.
 */
function useConfigurationSource({ hookPlugin, screenData }: WebViewScreenProps): Partial<RiverRecord> {
  const current = useCurrentScreenData() as Partial<RiverRecord> | undefined;
  if (hookPlugin) return hookPlugin;
  const own = screenData as Partial<RiverRecord> | undefined;
  // in layouts of version 1, the feed of the opened entry replaces the river's own feed, but not in `current`
  const unchanged = own?.id === current?.id ? current : own;
  return [unchanged, current].find((screen) => screen?.type === IDENTIFIER) ?? own ?? {};
}
