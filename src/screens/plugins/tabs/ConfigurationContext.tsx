import { type ComponentType, createContext, useContext, useState } from 'react';
import type { RiverRecord } from '../../../core/types/configuration';
import type { ScreenPluginProps } from '../../river/types';
import { readConfiguration, type TabsConfiguration } from './configuration';

const ConfigurationContext = createContext<TabsConfiguration | null>(null);

export function useConfiguration(): TabsConfiguration {
  const configuration = useContext(ConfigurationContext);
  if (!configuration) throw new Error('Tabs need a configuration around them');
  return configuration;
}

/** Reads the river's settings once, when the screen mounts. */
export const withConfigurationProvider = <Props extends ScreenPluginProps>(Component: ComponentType<Props>) =>
  function WithConfiguration(props: Props) {
    const [configuration] = useState(() => readConfiguration(props.screenData as RiverRecord));
    return (
      <ConfigurationContext value={configuration}>
        <Component {...props} />
      </ConfigurationContext>
    );
  };
