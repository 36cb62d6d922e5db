import type { Section } from '../../../core/types/configuration';

interface RefreshColours {
  readonly indicator: string;
  readonly title: string;
  readonly background: string;
}

const BRIGHT = 160;
const ON_BRIGHT: RefreshColours = { indicator: 'gray', title: 'gray', background: 'white' };
const ON_DARK: RefreshColours = { indicator: 'white', title: 'white', background: 'gray' };

/** Returns the configured colours. Missing colours get defaults that contrast with the background. */
export function getRefreshColours(styles: Section = {}, themeBackground?: unknown): RefreshColours {
  const base = styles.screen_background_color || themeBackground;
  const fallback = brightnessOf(base) > BRIGHT ? ON_BRIGHT : ON_DARK;
  return {
    indicator: (styles.pull_to_refresh_indicator_color as string) || fallback.indicator,
    title: (styles.pull_to_refresh_title_color_under_indicator as string) || fallback.title,
    background: (styles.pull_to_refresh_indicator_bg_color as string) || fallback.background,
  };
}

/** Returns the perceived brightness of an "rgba(...)" colour, from 0 to 255, or NaN for any other text. */
function brightnessOf(colour: unknown): number {
  const text = String(colour);
  const [red, green, blue] = text
    .slice(text.indexOf('(') + 1, -1)
    .split(',')
    .map(Number) as [number, number, number];
  return Math.floor(Math.sqrt(0.241 * red ** 2 + 0.691 * green ** 2 + 0.068 * blue ** 2));
}
