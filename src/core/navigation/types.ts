import type { ComponentType } from 'react';
import type { ModalProps } from 'react-native';
import type { RiverRecord } from '../types/configuration';
import type { PipesEntry } from '../types/feed';

/** Events that can close a menu or modal: a screen opens, a deep link arrives, the back key is pressed. */
export type Interruption = 'navigation' | 'link' | 'back';

/** The data that a screen was opened with: an entry, a river, or a hook's data. */
export type ScreenData = Readonly<Record<string, unknown>>;

export type StackAction = 'PUSH' | 'REPLACE' | 'POP';

export interface StackEntry {
  /** Identifies the entry's screen as long as the entry is in the history. */
  readonly key: string;
  /** How the entry was last reached. */
  readonly action: StackAction;
  readonly route: string;
  readonly state?: ScreenData;
}

export type VideoModalMode = 'MAXIMIZED' | 'MINIMIZED' | 'FULLSCREEN';

export interface VideoModalState {
  readonly visible: boolean;
  readonly mode: VideoModalMode;
  /** The entry being played. */
  readonly item: PipesEntry | null;
  /** The route of the screen that the entry was opened on. The film keeps this screen while it plays. */
  readonly route: string | null;
  readonly playNextPercentsOfComplete: number | null;
  readonly playNextItem: PipesEntry | null;
}

export interface VideoModalOptions {
  readonly mode?: VideoModalMode;
}

export interface PushOptions extends VideoModalOptions {
  /**
   * Called when the item opens in the app, with the route of the screen below it. The new screen looks up its
   * entry by that route.
   */
  readonly onRouteKnown?: (route: string) => void;
}

export interface NavigationState {
  /** Oldest first. */
  readonly stack: readonly StackEntry[];
  readonly location: { readonly key: string; readonly pathname: string; readonly state?: ScreenData };
  readonly navBar: { readonly visible: boolean; readonly title: string; readonly summary: string };
  readonly bottomBar: { readonly visible: boolean };
  readonly videoModal: VideoModalState;
}

export interface ModalOptions extends Partial<ModalProps> {
  /** Used instead of the platform's own modal. */
  // biome-ignore lint/suspicious/noExplicitAny: every container uses different options
  readonly ModalContainer?: ComponentType<any>;
}

export interface BottomSheet {
  // biome-ignore lint/suspicious/noExplicitAny: its props are in `modalBottomSheetContentProps`
  readonly ModalBottomSheetContent: ComponentType<any>;
  readonly modalBottomSheetContentProps?: object;
}

export interface ModalState {
  readonly visible: boolean;
  /** A screen's record, or a bottom sheet. */
  readonly screen?: ScreenData | BottomSheet;
  readonly options?: ModalOptions;
  /** Props for the screen in the modal. */
  readonly props?: Readonly<Record<string, unknown>>;
}

interface NavigatorValues {
  /** The river whose menu and nav bar are shown on the current route. */
  readonly activeRiver: RiverRecord | undefined;
  readonly currentRoute: string;
  /** Identifies the current screen. Every new screen has a new key, even on the same route. */
  readonly screenKey: string;
  /** False during start-up, and while a hook is shown before the first screen. */
  readonly hasScreen: boolean;
  /** The route of a screen that waits for its hooks before it opens. */
  readonly openingRoute: string | undefined;
  readonly previousAction: StackAction | undefined;
  readonly isNavBarVisible: boolean;
  readonly isBottomBarVisible: boolean;
  readonly screenTitle: string;
  readonly screenSummary: string;
  readonly screenData: ScreenData | undefined;
  readonly modalState: ModalState | null;
  readonly videoModalState: VideoModalState;
}

/** The functions never change their identity, and always read the latest state. */
export interface Navigator extends NavigatorValues {
  showNavBar(): void;
  hideNavBar(): void;
  showBottomBar(): void;
  hideBottomBar(): void;
  setScreenTitle(title: string | null | undefined): void;
  setScreenSummary(summary: string | null | undefined): void;

  /** Opens an entry, a river, a nav item, or any record that names its screen. */
  push(item: object, options?: PushOptions): void;
  /**
   * The route of the screen above which `push` opens the next screen, which looks up its entry by this route.
   * While a hook is shown, this is the screen behind the hook.
   */
  routeBelowNext(): string;
  replace(item: object, options?: VideoModalOptions): void;
  /** With `offlineAware`, opens the offline home river while the device is offline. */
  goHome(offlineAware?: boolean): void;
  canGoBack(useLatest?: boolean): boolean;
  /**
   * Goes back one screen, or with `toRoot` to the first screen. If there is no previous screen, opens the
   * home screen unless `checkHome` is false. For a screen in a modal, closes the modal instead.
   */
  goBack(checkHome?: boolean, useLatest?: boolean, toRoot?: boolean): void;
  /** @deprecated Read `screenData`. */
  routeData(): ScreenData | undefined;

  /**
   * Closes the menu or modal above the screens and cancels a screen that is about to open, as far as the
   * interruption requires. Returns whether there was something to close. A link also closes the film, unless
   * `next`, the item that opens, is a film for the video modal.
   */
  uncover(interruption: Interruption, next?: object): boolean;
  /**
   * Registers a menu or a hook that covers the screens. `close` is called when something opens that the cover
   * would hide, and is told whether this is a film for the video modal. Call the returned function when the cover
   * has closed.
   */
  addCover(close: (opensFilm: boolean) => void): () => void;
  /** Shows a screen in the app-wide modal. Ask `opensAsModal` first, if the screen can have hooks. */
  openModal(modal: { item: object; options?: ModalOptions; props?: object }): void;
  dismissModal(): void;
  openModalBottomSheet(sheet: BottomSheet & { options?: ModalOptions; props?: object }): void;
  closeModalBottomSheet(): void;

  openVideoModal(item: PipesEntry, options?: VideoModalOptions): void;
  closeVideoModal(): void;
  fullscreenVideoModal(): void;
  maximiseVideoModal(): void;
  minimiseVideoModal(): void;
  isVideoModalDocked(): boolean;
  setVideoModalItem(item: PipesEntry): void;
  setPlayNextPercentsOfComplete(value: number): void;
  resetPlayNextPercentsOfComplete(): void;
  setPlayNextItem(item: PipesEntry): void;
  resetPlayNextItem(): void;
}
