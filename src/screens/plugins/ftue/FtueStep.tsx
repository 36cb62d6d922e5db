import type { HookCallback } from '../../../core/screenHooks/types';
import { ComponentsMap } from '../../river/ComponentsMap';
import { ScreenResolver } from '../../river/ScreenResolver';
import type { FtueDataSourceItem } from './prepareDataSource';

interface Props {
  readonly step: FtueDataSourceItem;
  /** For a screen that ends with a result, such as a login: a successful result opens the next step. */
  readonly callback: HookCallback;
}

export function FtueStep({ step: { screenId, river }, callback }: Props) {
  if (river.type === 'general_content') {
    return <ComponentsMap riverId={screenId} riverComponents={river.ui_components ?? []} />;
  }
  return (
    <ScreenResolver screenType={river.type} screenId={screenId} screenData={river} callback={callback} />
  );
}
