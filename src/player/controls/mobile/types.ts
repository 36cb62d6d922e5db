import type { LanguageSelection, PlayerControlsProps, PlayerStateSnapshot } from '../../core/types';

/** Reads one setting of the player's configuration; null when it has none. */
export type ReadValue = (key: string) => unknown;

export interface LayoutState {
  readonly inline: boolean;
  /** Minimised to a strip above the tab bar. */
  readonly docked: boolean;
  /** Shown in the video modal, not on a screen of its own. */
  readonly isModal: boolean;
}

/**
 * What every control is given. Hidden controls keep their places but take no touches: a press there reaches the
 * player behind them, which brings them back.
 */
export interface ControlProps {
  readonly value: ReadValue;
  readonly visible: boolean;
  /** Shows the controls and lets them stay for another while. */
  readonly keepAlive: () => void;
}

export type LanguageData = Pick<
  PlayerStateSnapshot,
  'audioTracks' | 'subtitles' | 'subtitlesLanguage' | 'audioTrackLanguage'
>;

export type SelectLanguage = (selection: LanguageSelection) => void;

export interface LayoutProps
  extends ControlProps,
    Pick<
      PlayerControlsProps,
      | 'playerDimensions'
      | 'extraButtons'
      | 'extraInfoText'
      | 'isRunningPlayNext'
      | 'onDismissPlayNext'
      | 'playerContent'
    > {
  readonly live: boolean;
  readonly layoutState: LayoutState;
  readonly languageData: LanguageData | undefined;
  readonly actionButtons: readonly string[];
}
