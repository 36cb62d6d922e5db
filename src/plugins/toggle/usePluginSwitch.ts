import { useEffect, useState } from 'react';
import { componentsLogger } from '../../core/utils/logger';
import { pluginsManagerBridge } from './pluginsManagerBridge';

const logger = componentsLogger.addSubsystem('lumeno-toggle-plugin-lifecycle');

/** `pluginEnabled` is undefined until it is known, and null for a plugin that cannot be switched. */
export function usePluginSwitch(identifier: string) {
  const [pluginEnabled, setPluginEnabled] = useState<boolean | null>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the state is read only when the component mounts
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
    /** If the host refuses the change, the shown state stays as it is. */
    toggle: () => void (pluginEnabled ? disable() : enable()).catch(() => undefined),
  };
}
