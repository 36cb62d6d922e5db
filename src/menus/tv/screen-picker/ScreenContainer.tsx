import { useLayoutEffect, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PipesEntry } from '../../../core/types/feed';
import { useEntryScreenId } from '../../../feeds/contexts/useEntryScreenId';
import { VettoPipesEntryContext } from '../../../feeds/contexts/VettoPipesEntryContext';
import { River } from '../../../screens/river/River';

interface Props {
  readonly entry: PipesEntry | undefined;
  readonly groupId: string;
  /** The id of the screen for entries that name no screen. */
  readonly targetScreen: string | null | undefined;
}

/** The screen of the picked entry. Each picked entry starts a new screen. */
export function ScreenContainer({ entry, groupId, targetScreen }: Props) {
  const { currentRoute } = useNavigation();
  const setEntryContext = VettoPipesEntryContext.useSetVettoPipesContext(currentRoute);
  const screenId = useEntryScreenId(entry) || targetScreen;

  // the screen's feed addresses contain values of the entry, so the entry must be set before the feeds load
  const [known, setKnown] = useState<PipesEntry>();
  useLayoutEffect(() => {
    if (entry) setEntryContext(entry);
    setKnown(entry);
  }, [entry, setEntryContext]);

  if (!screenId || known !== entry) return null;
  return (
    <River
      key={`${screenId}:${entry?.id}`}
      screenId={screenId}
      feedUrl={entry?.content?.src}
      groupId={groupId}
      isInsideContainer
    />
  );
}
