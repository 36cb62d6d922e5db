/*
 * Reads a river's settings once and shares them with the tabs' components through a context.
 */
import { type ComponentType, createContext, useContext, useMemo } from 'react';
import type { RiverRecord } from '../../../core/types/configuration';
import type { ScreenPluginProps } from '../../river/types';
import { readConfiguration, type TabsConfiguration } from './configuration';

/**
 * The `null` default lets `useConfiguration` tell a missing provider from real settings and fail
 * at once.
 */
const ConfigurationContext = createContext<TabsConfiguration | null>(null);

export function useConfiguration(): TabsConfiguration {
  const configuration = useContext(ConfigurationContext);
  if (!configuration) throw new Error('Tabs need a configuration around them');
  return configuration;
}

/** Provides the settings of the screen's river to the components inside it. */
export const withConfigurationProvider = <Props extends ScreenPluginProps>(Component: ComponentType<Props>) =>
  function WithConfiguration(props: Props) {
    const { styles, general } = props.screenData as RiverRecord;
    // Depends on the two parts and not on `screenData`, so a new record with the same `styles` and
    // `general` keeps the same configuration object and does not redraw its readers.
    const configuration = useMemo(() => readConfiguration({ styles, general }), [styles, general]);
    return (
      <ConfigurationContext value={configuration}>
        <Component {...props} />
      </ConfigurationContext>
    );
  };
