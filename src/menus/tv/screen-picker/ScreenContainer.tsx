/*
 * Renders the river of the picked entry and stores that entry in the context of the current route.
 * The entry's content source becomes the river's feed.
 */
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PipesEntry } from '../../../core/types/feed';
import { EntryProvider } from '../../../feeds/contexts/EntryProvider';
import { VettoPipesEntryContext } from '../../../feeds/contexts/VettoPipesEntryContext';
import { useMenuIfEmpty } from '../../../screens/river/chrome/useMenuIfEmpty';
import { River } from '../../../screens/river/River';

interface Props {
  readonly entry: PipesEntry | undefined;
  readonly screenId: string;
  readonly groupId: string;
}

/** The screen of the picked entry. Each picked entry starts a new screen. */
export function ScreenContainer({ entry, screenId, groupId }: Props) {
  const { currentRoute } = useNavigation();
  const setEntryContext = VettoPipesEntryContext.useSetVettoPipesContext(currentRoute);
  // Without an entry, the context keeps its last value.
  useEffect(() => {
    if (entry) setEntryContext(entry);
  }, [entry, setEntryContext]);
  useMenuIfEmpty(!screenId); // without a screen, nothing is left to load

  // Stands after the hooks, which must run in the same order at each render.
  if (!screenId) return null;
  // Two entries can share a screen, so the key needs both ids: s1:a and s1:b mount separate
  // rivers.
  const river = (
    <River
      key={`${screenId}:${entry?.id}`}
      screenId={screenId}
      feedUrl={entry?.content?.src}
      groupId={groupId}
      isInsideContainer
    />
  );
  return entry ? <EntryProvider entry={entry}>{river}</EntryProvider> : river;
}
