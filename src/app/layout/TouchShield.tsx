import { useEffect, useState } from 'react';
import { Shield } from '../../core/layout/Shield';
import { isHookRoute } from '../../core/navigation/routes';
import type { Navigator } from '../../core/navigation/types';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import { useJustChanged } from '../../core/utils/useJustChanged';

/** The second of two quick taps on what closes was not meant for what comes to light: it ends here. */
export function TouchShield() {
  const { get, subscribe } = useNavigationSource();
  const [closings, setClosings] = useState(0);

  useEffect(() => {
    let before = get();
    return subscribe(() => {
      const now = get();
      if (hasClosed(before, now)) setClosings((count) => count + 1);
      before = now;
    });
  }, [get, subscribe]);

  return <Shield stands={useJustChanged(closings)} />;
}

/** Whether a screen, a hook's question, a modal or a film has gone. */
function hasClosed(before: Navigator, now: Navigator): boolean {
  const hasLeft = before.screenKey !== now.screenKey;
  return (
    (hasLeft && (now.previousAction === 'POP' || isHookRoute(before.currentRoute))) ||
    (before.modalState?.visible === true && !now.modalState?.visible) ||
    (before.videoModalState.visible && !now.videoModalState.visible)
  );
}
