import { useCurrentScreenData } from '../../../core/navigation/useCurrentScreenData';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isMenuVisible } from '../../../core/navigation/visibility';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { RiverRecord } from '../../../core/types/configuration';
import { useScreenConfiguration } from '../useScreenConfiguration';

/**
 * What a television's screen keeps free above and below its content: the margins that the screen itself names, else the
 * theme's, which make room for the menu or the search bar and do not count on screens without them.
 */
export function useScreenMargins(): { readonly top: number; readonly bottom: number } {
  const current = useCurrentScreenData() as Partial<RiverRecord>;
  const { marginTop, marginBottom } = useScreenConfiguration(current.id);
  const theme = useTheme();
  const { currentRoute, screenData } = useNavigation();
  const hasBar = isMenuVisible(currentRoute, screenData) || screenData?.type === 'lm_search_screen';
  return {
    top: marginTop ?? (hasBar ? theme.screen_margin_top : 0) ?? 0,
    bottom: marginBottom ?? (hasBar ? theme.screen_margin_bottom : 0) ?? 0,
  };
}
