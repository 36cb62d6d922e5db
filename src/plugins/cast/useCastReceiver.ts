import { useEffect, useState } from 'react';
import type { PipesEntry } from '../../core/types/feed';
import type { CastSession } from '../../host/castKit.types';
import type { playerManager } from '../../player/core/playerManager';
import { castEntry } from './castEntry';
import type { CastConfiguration } from './manifest';

/** Plays the entry on the connected device until the entry or the device changes. */
export function useCastReceiver(
  manager: typeof playerManager,
  { localizations }: CastConfiguration,
  session: CastSession | null,
) {
  // a state, so that casting ends one render late: the closing player's last commands still reach the device
  const [entry, setEntry] = useState<PipesEntry>();
  const client = session?.client;

  useEffect(
    () => (client && entry ? castEntry({ client, entry, manager, texts: localizations }) : undefined),
    [client, entry, manager, localizations],
  );

  return { setEntry };
}
