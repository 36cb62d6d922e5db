import { useLayoutEffect, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PipesEntry } from '../../../core/types/feed';
import { useEntryScreenId } from '../../../feeds/contexts/useEntryScreenId';
import { VettoPipesEntryContext } from '../../../feeds/contexts/VettoPipesEntryContext';
import { River } from '../../../screens/river/River';

interface Props {
  readonly entry: PipesEntry | undefined;
  readonly groupId: string;
  /** Shown for an entry that names no screen. */
  readonly targetScreen: string | null | undefined;
}

/** The picked entry's screen. Every pick starts it anew. */
export function ScreenContainer({ entry, groupId, targetScreen }: Props) {
  const { currentRoute } = useNavigation();
  const setEntryContext = VettoPipesEntryContext.useSetVettoPipesContext(currentRoute);
  const screenId = useEntryScreenId(entry) || targetScreen;

  // the screen's feeds take their placeholders from the entry, so it has to be known before they are asked for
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
