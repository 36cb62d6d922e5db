import { useEffect, useState } from 'react';
import { componentsLogger } from '../../core/utils/logger';
import { pluginsManagerBridge } from './pluginsManagerBridge';

const logger = componentsLogger.addSubsystem('lumeno-toggle-plugin-lifecycle');

/** A plugin's state: undefined until it is known, null where it cannot be switched. */
export function usePluginSwitch(identifier: string) {
  const [pluginEnabled, setPluginEnabled] = useState<boolean | null>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    void pluginsManagerBridge.isPluginEnabled(identifier).then((answer) => {
      if (answer === null || answer === undefined) {
        logger.debug(`Plugin: ${identifier}, does not support toggling logic`);
        return setPluginEnabled(null);
      }
      logger.debug({
        message: `Plugin: ${identifier}, is enabled: ${Boolean(answer)} and supports toggling logic`,
        data: { pluginEnabled: answer },
      });
      setPluginEnabled(Boolean(answer));
    });
  }, []);

  const disable = async () => {
    const result = await pluginsManagerBridge.disablePlugin(identifier);
    const data = { pluginEnabled: result };
    if (!result) return logger.warning({ message: `Plugin: ${identifier}, failed to disable`, data });
    logger.debug({
      message: `Plugin: disabling ${identifier}, was enabled: ${result}`,
      data,
      jsOnly: true,
    });
    setPluginEnabled(false);
  };
  const enable = async () => {
    const result = await pluginsManagerBridge.enablePlugin(identifier);
    const data = { pluginEnabled: result };
    if (!result) return logger.warning({ message: `Plugin: ${identifier}, failed to enable`, data });
    logger.debug({ message: `Plugin: enabling ${identifier}, is enabled: ${result}`, data });
    setPluginEnabled(true);
  };

  return {
    pluginEnabled,
    /** A host that refuses leaves everything as it was. */
    toggle: () => void (pluginEnabled ? disable() : enable()).catch(() => undefined),
  };
}
