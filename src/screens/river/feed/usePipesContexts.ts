import { getPathAttributes, screenRoute } from '../../../core/navigation/routes';
import { useWhileShown } from '../../../core/navigation/useWhileShown';
import { VettoPipesEntryContext } from '../../../feeds/contexts/VettoPipesEntryContext';
import { VettoPipesScreenContext } from '../../../feeds/contexts/VettoPipesScreenContext';
import { VettoPipesSearchContext } from '../../../feeds/contexts/VettoPipesSearchContext';

/** Returns the contexts whose values fill the placeholders in a river's feed addresses. */
export function usePipesContexts(riverId: string | undefined, currentRoute: string) {
  const nested = !riverIsCurrentRoute(riverId, currentRoute);
  const route = nested ? `${currentRoute}${screenRoute('river', String(riverId))}` : currentRoute;

  const [selected] = VettoPipesEntryContext.useVettoPipesContext(route, nested);
  const entryContext = useWhileShown(selected);
  const [searchContext] = VettoPipesSearchContext.useVettoPipesContext();
  const [screenContext] = VettoPipesScreenContext.useVettoPipesContext();
  return { entryContext, searchContext, screenContext };
}

export type PipesContexts = ReturnType<typeof usePipesContexts>;

/** Returns false if the river is shown inside another screen, such as a tab. */
const riverIsCurrentRoute = (riverId: string | undefined, route: string): boolean =>
  riverId === undefined || getPathAttributes({ pathname: route }).at(-1)?.screenId === riverId;
