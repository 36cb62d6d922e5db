import type { LanguageSelection, PlayerControlsProps } from '../../core/types';
import type { LanguageData } from '../readLanguageData';

/** Reads a setting of the player's configuration. Returns null if the setting is missing. */
export type ReadValue = (key: string) => unknown;

export interface LayoutState {
  readonly inline: boolean;
  /** Minimised to a strip above the tab bar. */
  readonly docked: boolean;
  /** Shown in the video modal, not on its own screen. */
  readonly isModal: boolean;
}

/**
 * The props of every control. Hidden controls keep their positions but take no touches: a press there reaches
 * the player behind them, which shows the controls again.
 */
export interface ControlProps {
  readonly value: ReadValue;
  readonly visible: boolean;
  /** Shows the controls and restarts the timer that hides them. */
  readonly keepAlive: () => void;
}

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
