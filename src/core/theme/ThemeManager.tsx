import { createContext, memo, type ReactNode, use, useMemo, useState } from 'react';
import type { PluginModuleMembers, PluginRecord } from '../types/plugin';
import { isTabletScreen } from '../utils/deviceShape';
import { partitionByKeys } from '../utils/objects';
import type { Theme } from './base/fields';

interface ThemeContextValue {
  readonly themes: Readonly<Record<string, Theme>>;
  readonly selectedThemeId: string;
  readonly setSelectedThemeId: (id: string) => void;
}

const ThemeContext = createContext<ThemeContextValue | undefined>(undefined);

const TABLET_PREFIX = 'tablet_';

/** Provides the themes of all theme plugins to the components inside it. */
export const ThemeManager = memo(
  ({ plugins, children }: { plugins: readonly PluginRecord[]; children?: ReactNode }) => {
    const [selectedThemeId, setSelectedThemeId] = useState('base-theme');
    const themes = useMemo(() => collectThemes(plugins, isTabletScreen()), [plugins]);
    const value = useMemo(() => ({ themes, selectedThemeId, setSelectedThemeId }), [themes, selectedThemeId]);

    return <ThemeContext value={value}>{children}</ThemeContext>;
  },
);

/** The values of the selected theme. If the theme is missing, callers use their own defaults. */
export function useTheme(): Theme {
  const { themes, selectedThemeId } = useThemeContext();
  return themes[selectedThemeId] ?? {};
}

/** @public */
export function useThemeSelector() {
  const { selectedThemeId, setSelectedThemeId } = useThemeContext();
  return [selectedThemeId, setSelectedThemeId] as const;
}

/** Returns the themes by id. If two plugins have the same theme id, the later plugin wins. */
export function collectThemes(
  plugins: readonly PluginRecord[],
  onTablet: boolean,
): Readonly<Record<string, Theme>> {
  const themes = plugins.flatMap(({ module, configuration }) => {
    const theme = (module ?? {}) as PluginModuleMembers;
    if (theme.isTheme !== true || !theme.id || !theme.getProps) return [];
    return [[theme.id, forDevice(theme.getProps(configuration ?? {}), onTablet)]];
  });
  return Object.fromEntries(themes);
}

/** Tablets with their own theme values never use the phone's paddings, not even as a default. */
function forDevice(values: Readonly<Record<string, unknown>>, onTablet: boolean): Theme {
  const [tablet, phone] = partitionByKeys(([key]) => key.startsWith(TABLET_PREFIX), values);
  const { tablet_theme, ...tabletValues } = tablet;
  if (!tablet_theme || !onTablet) return phone;

  const kept = Object.entries(phone).filter(([key]) => !key.includes('padding_'));
  const own = Object.entries(tabletValues)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([key, value]) => [key.replace(TABLET_PREFIX, ''), value]);
  return Object.fromEntries([...kept, ...own]);
}

/** Calls `use`, not `useContext`, because cell builders read the theme in some renders only. */
function useThemeContext(): ThemeContextValue {
  const context = use(ThemeContext);
  if (!context) throw new Error('The theme was read outside the ThemeManager');
  return context;
}
