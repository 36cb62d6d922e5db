import { homeRiverSelector } from '../../core/navigation/state';
import { appStore } from '../../core/store/appStore';
import { loadDatasources, prefetchPlan } from '../../screens/river/prefetch';
import type { Dispatch } from './startApp';

const NOTHING_SHOWN = {
  navigator: {},
  entryContext: undefined,
  searchContext: undefined,
  screenContext: undefined,
};

/** Asks for the feeds of the home screen's rows. Completes once the requests are out: drawing would hold them up. */
export async function loadHomeFeeds(dispatch: Dispatch): Promise<void> {
  const { ui_components = [] } = homeRiverSelector({ rivers: appStore.get('rivers') }) ?? {};
  // the others' addresses are filled from what is shown
  const known = ui_components.filter(({ data }) => !data?.mapping);
  void loadDatasources(prefetchPlan(known, NOTHING_SHOWN), dispatch);
  await new Promise((resolve) => setTimeout(resolve));
}
