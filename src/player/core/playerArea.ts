import type { Size } from '../../core/utils/deviceShape';

const DEFAULT_SHARE = 0.65;
/** Room below an inline player for the lower half of the slider's thumb, which hangs over the edge. */
export const THUMB_ROOM = 10;

const defaultAspectRatioHeight = (width: number): number => (width / 16) * 9;
const defaultAspectRatioWidth = (height: number): number => (height / 9) * 16;

interface PlayerAreaOptions {
  readonly style: Size;
  /** Shown in the video modal, but not over the whole screen. */
  readonly isInlineModal: boolean;
  readonly docked: boolean;
  readonly isTabletLandscape: boolean;
  /** In points, or a percentage of the width: "35%". */
  readonly sidebarWidth: unknown;
}

/** The sizes of the player's container and of the video in it. */
export function getPlayerArea(options: PlayerAreaOptions): { container: Size; player: Size } {
  const { style, isInlineModal, docked, isTabletLandscape, sidebarWidth } = options;
  if (!isInlineModal) return { container: style, player: style };
  if (docked) {
    return {
      container: style,
      player: { width: defaultAspectRatioWidth(style.height), height: style.height },
    };
  }
  const width = isTabletLandscape ? besideSidebar(style.width, sidebarWidth) : style.width;
  const height = defaultAspectRatioHeight(width);
  return { container: { width, height: height + THUMB_ROOM }, player: { width, height } };
}

function besideSidebar(width: number, sidebarWidth: unknown): number {
  const text = String(sidebarWidth ?? '');
  const value = Number.parseFloat(text);
  if (Number.isNaN(value)) return width * DEFAULT_SHARE;
  return text.includes('%') ? width * (1 - value / 100) : width - value;
}
