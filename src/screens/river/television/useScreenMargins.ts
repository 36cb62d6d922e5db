import { useCurrentScreenData } from '../../../core/navigation/useCurrentScreenData';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { RiverRecord } from '../../../core/types/configuration';
import { useScreenConfiguration } from '../useScreenConfiguration';

/** What a television's screen keeps free for the menu, and below. */
export function useScreenMargins(): { readonly top: number; readonly bottom: number } {
  const current = useCurrentScreenData() as Partial<RiverRecord>;
  const { marginTop, marginBottom } = useScreenConfiguration(current.id);
  const theme = useTheme();
  return {
    top: marginTop ?? theme.screen_margin_top ?? 0,
    bottom: marginBottom ?? theme.screen_margin_bottom ?? 0,
  };
}
