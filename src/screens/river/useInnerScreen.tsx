import { isEqual } from 'es-toolkit';
import { type ComponentType, useContext, useEffectEvent, useLayoutEffect, useState } from 'react';
import { isCoveredByFilm } from '../../core/navigation/covers';
import { screenRoute } from '../../core/navigation/routes';
import { useIsCurrentScreen, useIsInScreen, useNavigationValue } from '../../core/navigation/useNavigation';
import { HookScreens } from '../../core/screenHooks/HookScreens';
import { runEntryHooks } from '../../core/screenHooks/runEntryHooks';
import { VettoHookModalContext } from '../../core/screenHooks/VettoHookModalContext';
import { appStore } from '../../core/store/appStore';
import { useStoreState } from '../../core/store/bindings';
import type { StoreState } from '../../core/store/types';
import { LateSpinner } from '../../core/theme/LateSpinner';
import type { ScreenHookEntry } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { getOwn } from '../../core/utils/objects';
import { getEntryScreenId } from '../../feeds/contexts/getEntryScreenId';

/** An entry that waits for the hooks of its screen. */
interface Choice {
  readonly entry: PipesEntry;
  readonly select: (() => void) | undefined;
}

/** The hooks' answer for the screen of the shown entry. */
interface Answer {
  readonly screen: InnerScreen | undefined;
  readonly isAllowed: boolean;
}

/**
 * For components that show the screens of entries inside their own screen, such as tabs. If the screen of an
 * entry has hooks, for example a parental gate, they run first. While `isAllowed` is false, the component must
 * neither render the screen of the shown entry nor load its feeds.
 *
 * `target` is the id of the screen for entries that name no screen.
 */
export function useInnerScreen(shown: PipesEntry | undefined, target: string | null | undefined) {
  const modal = useContext(VettoHookModalContext);
  const isCovered = useIsCovered();
  const [choice, choose] = useState<Choice>();
  const [answer, setAnswer] = useState<Answer>();
  // when the user comes back from another screen, nobody expects an earlier choice to open
  if (isCovered && choice) choose(undefined);

  const screen = useInnerScreenOf(shown, target);
  // the answer does not count for another entry, nor for hooks that a late configuration has changed
  if (answer && !isEqual(answer.screen, screen)) setAnswer(undefined);

  const isAllowed = screen !== undefined && (screen.hooks.length === 0 || answer?.isAllowed === true);
  const asked = choice?.entry ?? (isAllowed || answer ? undefined : shown);
  const askedScreen = useInnerScreenOf(asked, target);

  const end = useEffectEvent((hasPassed: boolean) => {
    if (hasPassed) {
      setAnswer({ screen: askedScreen, isAllowed: true });
      choice?.select?.();
    } else if (!choice?.select) {
      setAnswer({ screen, isAllowed: false });
    }
    choose(undefined);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: `askedScreen` changes whenever other hooks must run
  useLayoutEffect(() => {
    if (!asked || !askedScreen || isCovered) return;
    const refuse = () => end(false);
    return runEntryHooks(
      asked,
      modal,
      { handleHookComplete: () => end(true), handleHookCancel: refuse, handleHookError: refuse },
      screenRoute('river', askedScreen.screenId),
    );
  }, [askedScreen, isCovered]);

  /**
   * Calls `select`, which shows the entry, as soon as the hooks of its screen allow it. Without `select`, the
   * entry is already shown: its hooks run again only if they have refused.
   */
  function open(entry: PipesEntry, select?: () => void) {
    const isFree = select ? toInnerScreen(entry, target, appStore.getState()).hooks.length === 0 : isAllowed;
    choose(isFree ? undefined : { entry, select });
    if (isFree) select?.();
  }

  return { screenId: screen?.screenId ?? '', isAllowed, isRefused: answer?.isAllowed === false, open };
}

/**
 * Whether another screen or a film is above this screen. A gate must not appear above them. The screen of a
 * film's own hook is no screen of the navigator: it lies above the film, which waits for the hook.
 */
function useIsCovered(): boolean {
  const isCurrent = useIsCurrentScreen();
  const isInScreen = useIsInScreen();
  const isBelowFilm = useNavigationValue(isCoveredByFilm);
  return !isCurrent || (isInScreen && isBelowFilm);
}

interface InnerScreen {
  readonly entryId: PipesEntry['id'];
  readonly screenId: string;
  readonly hooks: readonly ScreenHookEntry[];
}

const useInnerScreenOf = (entry: PipesEntry | undefined, target: string | null | undefined) =>
  useStoreState((state) => entry && toInnerScreen(entry, target, state), isEqual);

function toInnerScreen(entry: PipesEntry, target: string | null | undefined, state: StoreState): InnerScreen {
  const screenId = getEntryScreenId(entry, state) || target || '';
  const hooks = getOwn(state.rivers, screenId)?.hooks?.preload_plugins ?? [];
  return { entryId: entry.id, screenId, hooks };
}

/**
 * Shows the screens of the hooks that `useInnerScreen` runs in the component. They have a context of their own,
 * because the hooks of a film may run in the app-wide context at the same time.
 */
export const withInnerHooks = <Props extends object>(Component: ComponentType<Props>) =>
  VettoHookModalContext.withProvider((props: Props) => (
    <>
      <Component {...props} />
      <WaitingSign />
      <HookScreens />
    </>
  ));

/** Shows a spinner while hooks take long to decide, for example during a slow login check. */
function WaitingSign() {
  const { state, isHooksExecutionInProgress, isRunningInBackground } = useContext(VettoHookModalContext);
  const isWaiting = isHooksExecutionInProgress && (state.path === null || isRunningInBackground === true);
  return isWaiting && <LateSpinner />;
}
