import { useLayoutEffect, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PipesEntry } from '../../../core/types/feed';
import { VettoPipesEntryContext } from '../../../feeds/contexts/VettoPipesEntryContext';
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
