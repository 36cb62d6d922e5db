import { useMemo } from 'react';
import type { Manifest } from '../../core/manifest/types';
import { mergeStyles } from '../../core/theme/configurationValues';
import { useTheme } from '../../core/theme/ThemeManager';
import { useLayoutConfiguration } from '../../core/theme/useConfiguration';
import type { UIComponentRecord } from '../../core/types/configuration';

/** Returns the component's styles. An empty style takes the value of the theme. */
export function useComponentStyle<const M extends Manifest>(component: UIComponentRecord, manifest: M) {
  const theme = useTheme();
  const { styles } = useLayoutConfiguration(component, manifest);
  return useMemo(() => mergeStyles(theme, styles), [theme, styles]);
}
