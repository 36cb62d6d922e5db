/*
 * Shares one hook screen between the code that runs an entry's hooks and the modal that renders
 * it. The provider keeps three separate states: the screen with its path, whether hooks are in
 * progress, and how the screen was last presented. Ending the hooks clears only the progress flag,
 * so a reader must check that flag as well as the screen.
 */
import { type ComponentType, createContext, useMemo, useState } from 'react';
import type { HookScreenData } from './types';

interface HookScreen {
  readonly path: string | null;
  readonly screenData: HookScreenData | null;
  /** The screen shows an error and waits for the user. The entry is not being opened any more. */
  readonly hasFailed?: boolean;
}
/**
 * One value for both modes, so background and full screen cannot both be true.
 */
type Presentation = 'background' | 'fullScreen';

export interface HookModalContextValue {
  readonly state: HookScreen;
  setState(state: HookScreen): void;
  /** Removes the screen, but remembers how it was presented. */
  resetState(): void;
  readonly isHooksExecutionInProgress: boolean;
  setIsHooksExecutionInProgress(inProgress: boolean): void;
  readonly isRunningInBackground: boolean | null;
  setIsRunningInBackground(): void;
  readonly isPresentationFullScreen: boolean | null;
  setIsPresentingFullScreen(): void;
}

const NO_SCREEN: HookScreen = { path: null, screenData: null };
const nothing = () => undefined;

/**
 * Used where no provider is above the reader: the setters do nothing, and both presentation flags
 * are null instead of a boolean.
 */
const context = createContext<HookModalContextValue>({
  state: NO_SCREEN,
  setState: nothing,
  resetState: nothing,
  isHooksExecutionInProgress: false,
  setIsHooksExecutionInProgress: nothing,
  isRunningInBackground: null,
  setIsRunningInBackground: nothing,
  isPresentationFullScreen: null,
  setIsPresentingFullScreen: nothing,
});

/** Holds the hook screen of an entry that opens without a route. `VettoHooksModal` shows that screen. */
export const VettoHookModalContext = Object.assign(context, {
  // The provider sits outside the component, so the component itself can read the context, not
  // just its children.
  withProvider:
    <Props extends object>(Component: ComponentType<Props>) =>
    (props: Props) => (
      <HookModalProvider>
        <Component {...props} />
      </HookModalProvider>
    ),
});

function HookModalProvider({ children }: { children: React.ReactNode }) {
  const [state, setState] = useState(NO_SCREEN);
  const [isHooksExecutionInProgress, setIsHooksExecutionInProgress] = useState(false);
  const [presentation, setPresentation] = useState<Presentation | null>(null);

  // Keeps the same object until one of the three states changes, so that other renders of the
  // provider do not re-render every reader.
  const value = useMemo(
    () => ({
      state,
      setState,
      // Leaves `presentation` alone, so the flag from the previous hook stays until the next one
      // sets it.
      resetState: () => setState(NO_SCREEN),
      isHooksExecutionInProgress,
      setIsHooksExecutionInProgress,
      isRunningInBackground: presentation === 'background',
      setIsRunningInBackground: () => setPresentation('background'),
      isPresentationFullScreen: presentation === 'fullScreen',
      setIsPresentingFullScreen: () => setPresentation('fullScreen'),
    }),
    [state, isHooksExecutionInProgress, presentation],
  );
  return <context.Provider value={value}>{children}</context.Provider>;
}
