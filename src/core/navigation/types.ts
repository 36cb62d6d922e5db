import type { ComponentType } from 'react';
import type { ModalProps } from 'react-native';
import type { RiverRecord } from '../types/configuration';
import type { PipesEntry } from '../types/feed';

/** What comes between the user and a cover: another screen opens, a deep link arrives, the back key is pressed. */
export type Interruption = 'navigation' | 'link' | 'back';

/** What a screen was opened with: an entry, a river, a hook's data. */
export type ScreenData = Readonly<Record<string, unknown>>;

export type StackAction = 'PUSH' | 'REPLACE' | 'POP';

export interface StackEntry {
  /** Names the entry's screen for as long as there is a way to it. */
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
  readonly playNextPercentsOfComplete: number | null;
  readonly playNextItem: PipesEntry | null;
}

export interface VideoModalOptions {
  readonly mode?: VideoModalMode;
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
  /** Presents the modal in place of the platform's own. */
  // biome-ignore lint/suspicious/noExplicitAny: presenters take what they know of these options
  readonly ModalContainer?: ComponentType<any>;
}

export interface BottomSheet {
  // biome-ignore lint/suspicious/noExplicitAny: takes the props that travel beside it
  readonly ModalBottomSheetContent: ComponentType<any>;
  readonly modalBottomSheetContentProps?: object;
}

export interface ModalState {
  readonly visible: boolean;
  /** A screen's record, or a bottom sheet. */
  readonly screen?: ScreenData | BottomSheet;
  readonly options?: ModalOptions;
  /** Handed to the shown screen. */
  readonly props?: Readonly<Record<string, unknown>>;
}

interface NavigatorValues {
  /** The river whose menu and nav bar serve the current route. */
  readonly activeRiver: RiverRecord | undefined;
  readonly currentRoute: string;
  /** Another key is another screen, also on the same route. */
  readonly screenKey: string;
  /** Start-up, and any hook before the first screen, are over. */
  readonly hasScreen: boolean;
  /** The route of a screen whose hooks have not all agreed yet. */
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

/** Its functions keep their identity, and read the state of the moment they are called. */
export interface Navigator extends NavigatorValues {
  showNavBar(): void;
  hideNavBar(): void;
  showBottomBar(): void;
  hideBottomBar(): void;
  setScreenTitle(title: string | null | undefined): void;
  setScreenSummary(summary: string | null | undefined): void;

  /** Opens an entry, a river, a nav item, or any record that names its screen. */
  push(item: object, options?: VideoModalOptions): void;
  /** Whether a press now follows another too fast to open anything. */
  ignoresPush(): boolean;
  replace(item: object, options?: VideoModalOptions): void;
  /** Offline-aware: to the offline home river while the device is offline. */
  goHome(offlineAware?: boolean): void;
  canGoBack(useLatest?: boolean): boolean;
  /** One step back, or to the first screen; home when there is no way back and `checkHome` is not false. */
  goBack(checkHome?: boolean, useLatest?: boolean, toRoot?: boolean): void;
  /** @deprecated Read `screenData`. */
  routeData(): ScreenData | undefined;

  /**
   * Clears away what lies above the screens, and what is about to open, as the interruption asks. Tells whether there was
   * anything.
   */
  uncover(interruption: Interruption): boolean;
  /** For a menu that opens above the screens: it is closed when it would hide what opens. Call the result once it is gone. */
  coverWithMenu(close: () => void): () => void;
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
