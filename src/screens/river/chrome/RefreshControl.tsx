/*
 * Adapts the toolkit's refresh control to a river: colours come from the screen's styles and the
 * theme, and the title from the screen's localizations.
 */
import type { RefreshControlProps as ToolkitProps } from 'react-native';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { RiverRecord } from '../../../core/types/configuration';
import { useLocalizedStrings } from '../../../core/utils/localization';
import { PullToRefresh } from '../../../host/views/PullToRefresh';
import { getRefreshColours } from './refreshColours';

interface RefreshControlProps extends Omit<ToolkitProps, 'onRefresh'> {
  /**
   * Called with true when the user pulls; this control never passes false, so the owner must end
   * the refresh itself.
   */
  readonly onRefresh: (refreshing: boolean) => void;
  readonly screenData: RiverRecord;
}

/** The list's pull-to-refresh control, in the screen's colours. */
export function RefreshControl({ onRefresh, screenData, ...props }: RefreshControlProps) {
  const { app_background_color } = useTheme();
  const texts = useLocalizedStrings({ localizations: screenData.localizations });
  const { styles = {} } = screenData;
  // These values are set after the spread props, so they replace colours, size or title given by a
  // caller. An empty localized title falls back to the fixed text.
  const { indicator, title, background } = getRefreshColours(styles, app_background_color);

  return (
    <PullToRefresh
      {...props}
      onRefresh={() => onRefresh(true)}
      colors={[indicator]}
      progressBackgroundColor={background}
      size={styles.pull_to_refresh_indicator_size === 'large' ? 'large' : 'default'}
      tintColor={indicator}
      titleColor={title}
      title={
        styles.pull_to_refresh_display_title_ios
          ? texts.pull_to_refresh_title_under_indicator || 'reloading...'
          : undefined
      }
    />
  );
}
