import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HookCallback } from '../../../core/screenHooks/types';
import { ComponentsMap } from '../../river/ComponentsMap';
import { ScreenResolver } from '../../river/ScreenResolver';
import { useInnerScreen, withInnerHooks } from '../../river/useInnerScreen';
import { PLUGIN_ID } from './ftueLogger';
import type { FtueDataSourceItem } from './prepareDataSource';

interface Props {
  readonly step: FtueDataSourceItem;
  /** For a screen that ends with a result, such as a login: a successful result opens the next step. */
  readonly callback: HookCallback;
  /** Called if a hook of the step's screen, such as a parental gate, has refused the step. */
  readonly onRefused: () => void;
}

/** The step stays empty until the hooks of its screen have allowed it. */
export const FtueStep = withInnerHooks(({ step, callback, onRefused }: Props) => {
  const { screenId, river } = step;
  const entry = { id: screenId, screen_type: screenId, type: { value: PLUGIN_ID } };
  const { isAllowed, isRefused } = useInnerScreen(entry, screenId);

  const reportRefusal = useEffectEvent(onRefused);
  useEffect(() => {
    if (isRefused) reportRefusal();
  }, [isRefused]);

  if (!isAllowed) return <View style={layout.empty} />;
  if (river.type === 'general_content') {
    return <ComponentsMap riverId={screenId} riverComponents={river.ui_components ?? []} />;
  }
  return (
    <ScreenResolver screenType={river.type} screenId={screenId} screenData={river} callback={callback} />
  );
});

const layout = StyleSheet.create({ empty: { flex: 1 } });
