import { useCurrentScreenData } from '../../../core/navigation/useCurrentScreenData';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isMenuVisible } from '../../../core/navigation/visibility';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { RiverRecord } from '../../../core/types/configuration';
import { useScreenConfiguration } from '../useScreenConfiguration';

/**
 * Returns the free space above and below the content of a television's screen. The screen's own margins come
 * first. The theme's margins make room for the menu or the search bar, so they count only on screens with a
 * menu or a search bar.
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
