/*
 * Shows an action plugin's button for the playing entry, or nothing if the plugin is missing or
 * does not support the entry. The outer component checks that the plugin is there before it mounts
 * the inner one, which calls the action hooks. The inner one asks the plugin's own support test.
 */
import { useEffect } from 'react';
import { labelNamed } from '../../../../cells/engine/cellUtils';
import { ActionButton as CellActionButton } from '../../../../cells/engine/elements/ActionButton';
import { useActions } from '../../../../cells/engine/useActions';
import { useEntryAction } from '../../../../cells/engine/useEntryAction';
import { usePlugin } from '../../../../core/plugins/usePlugin';
import type { PipesEntry } from '../../../../core/types/feed';
import type { ActionPluginContext } from '../../../../core/types/plugin';

interface ActionButtonProps {
  readonly content: PipesEntry;
  /** The action plugin's identifier. */
  readonly name: string;
}

type SupportTest = (entry: PipesEntry) => boolean;
type PlayerAction = ActionPluginContext & {
  readonly isSupportDownloads?: SupportTest;
  readonly isActionSupported?: SupportTest;
};

/** A player button for an action on the playing entry, such as adding it to the favourites. */
export function ActionButton(props: ActionButtonProps) {
  const isInstalled = Boolean(usePlugin(props.name)?.module);
  return isInstalled && <ActionButtonComponent {...props} />;
}

function ActionButtonComponent({ content, name }: ActionButtonProps) {
  const action = useActions(name) as PlayerAction | undefined;
  const { availability, entryState } = useEntryAction(action, content);
  // If a plugin has both tests, the one for downloads decides. If it has neither, `availability`
  // does.
  const test = action?.isSupportDownloads ? 'isSupportDownloads' : 'isActionSupported';
  // called on the action, because a plugin's function may use `this`
  const isSupported = Boolean(action?.[test] ? action[test](content) : availability);

  // As an effect, the warning appears when the entry, the name or the support changes, not on each
  // render.
  useEffect(() => {
    if (isSupported) return;
    const message = `Action ${name} not supported for item ${content.title} - skipping button`;
    console.warn(message, { reason: content });
  }, [isSupported, name, content]);

  // Stands below the hooks, because React needs the same hooks in each render.
  if (!action || !isSupported) return null;
  return (
    <CellActionButton
      item={content}
      action={{ identifier: name }}
      accessibilityLabel={labelNamed('label_1', entryState?.label) || undefined}
      flavour="flavour_1"
      style={{ width: 40, height: 40 }}
    />
  );
}
