import { createContext, useContext, useEffect } from 'react';
import type { ActionPluginContext, PluginModuleMembers, PluginRecord } from '../../core/types/plugin';
import { hooksLogger } from '../../core/utils/logger';

const logger = hooksLogger.addSubsystem('actions');

export interface ActionsContextValue {
  /** Every plugin that offers an action, by identifier. */
  readonly actions: Readonly<Record<string, PluginRecord<PluginModuleMembers>>>;
}

export const ActionsContext = createContext<ActionsContextValue | undefined>(undefined);

/** Read when the plugin is missing, because every render must call the same hooks. */
const NoAction = createContext<ActionPluginContext | undefined>(undefined);

/** Returns the action plugin's context value. Without an identifier, it returns all action plugins. */
export function useActions(identifier?: null | ''): ActionsContextValue | undefined;
export function useActions(identifier: string): ActionPluginContext | undefined;
export function useActions(identifier?: string | null) {
  const all = useContext(ActionsContext);
  const action = useAction(identifier);
  return identifier ? action : all;
}

/** Returns the context value of the action plugin with this identifier. A missing plugin is logged. */
export function useAction(identifier?: string | null): ActionPluginContext | undefined {
  const actions = useContext(ActionsContext)?.actions;
  const context = identifier ? actions?.[identifier]?.module?.context : undefined;
  const isMissing = Boolean(identifier) && !context;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a missing plugin is logged once
  useEffect(() => {
    if (!isMissing) return;
    logger.warning({
      message: `useActions: Couldn't find an action for ${identifier} plugin`,
      data: { actions },
    });
  }, [identifier, isMissing]);

  return useContext(context ?? NoAction);
}
