import { useCurrentScreenData } from '../../../core/navigation/useCurrentScreenData';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isMenuVisible } from '../../../core/navigation/visibility';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { RiverRecord } from '../../../core/types/configuration';
import { useScreenConfiguration } from '../useScreenConfiguration';

/** What a television's screen keeps free for the menu or its search bar, and below. One without them has it all. */
export function useScreenMargins(): { readonly top: number; readonly bottom: number } {
  const current = useCurrentScreenData() as Partial<RiverRecord>;
  const { marginTop, marginBottom } = useScreenConfiguration(current.id);
  const theme = useTheme();
  const { currentRoute, screenData } = useNavigation();
  if (!isMenuVisible(currentRoute, screenData) && screenData?.type !== 'lm_search_screen') {
    return { top: 0, bottom: 0 };
  }
  return {
    top: marginTop ?? theme.screen_margin_top ?? 0,
    bottom: marginBottom ?? theme.screen_margin_bottom ?? 0,
  };
}
