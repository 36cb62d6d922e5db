/** The size and margins of the play-next card, by device and player size. */
const PLACES = {
  mobile_inline: { width: 128, height: 72, bottom: 30, right: 24, header: { top: 10, left: 10, right: 10 } },
  mobile_full: { width: 192, height: 108, bottom: 41, right: 38, header: { top: 20, left: 12, right: 24 } },
  tablet_inline: { width: 192, height: 108, bottom: 38, right: 26, header: { top: 19, left: 12, right: 28 } },
  tablet_full: { width: 240, height: 135, bottom: 38, right: 38, header: { top: 20, left: 12, right: 24 } },
} as const;

export function getPlace(isTablet: boolean, isFullscreen: boolean) {
  const name = `${isTablet ? 'tablet' : 'mobile'}_${isFullscreen ? 'full' : 'inline'}` as const;
  /** The space between the picture and the texts. */
  const gap = isTablet || isFullscreen ? 8 : 5;
  return { name, gap, ...PLACES[name] };
}
export type Place = ReturnType<typeof getPlace>;
