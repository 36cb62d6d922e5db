/*
 * Reads the layout settings of a river from the store and turns the loosely typed published values
 * into numbers, booleans and a colour. The hook finds the river and the device type, and the plain
 * function does the conversion, so it can be used without React. Values that are missing or
 * unusable are left out or replaced by a default.
 */
import { camelCase } from 'es-toolkit';
import { useMemo } from 'react';
import { useStoreState } from '../../core/store/bindings';
import type { RiverRecord } from '../../core/types/configuration';
import { useMemoizedIsTablet } from '../../core/utils/dimensions';
import { isEmptyOrNil } from '../../core/utils/empty';

const DEFAULT_TRIGGER_RATIO = 1.4;

/**
 * Each key is used twice: after the prefix to find the style, and in camel case as the name in the
 * result, such as `margin_top` for `marginTop`.
 */
const SPACINGS = [
  'margin_top',
  'margin_bottom',
  'padding_top',
  'padding_bottom',
  'padding_right',
  'padding_left',
] as const;

export interface ScreenConfiguration {
  /** How far ahead of the visible part components are rendered, as a multiple of its height. */
  readonly preTriggerRatio?: number;
  readonly lazyLoadingEnabled?: boolean;
  readonly backgroundColor?: string;
  /**
   * Undefined means that the screen sets no margin, which differs from 0: `useScreenMargins` uses
   * the theme's margin only for undefined.
   */
  readonly marginTop?: number;
  readonly marginBottom?: number;
  readonly paddingTop?: number;
  readonly paddingBottom?: number;
  readonly paddingRight?: number;
  readonly paddingLeft?: number;
}

export function useScreenConfiguration(riverId: string | undefined): ScreenConfiguration {
  const river = useStoreState(({ rivers }) => (riverId ? rivers[riverId] : undefined));
  const isTablet = useMemoizedIsTablet();
  return useMemo(() => getScreenConfiguration(river, isTablet), [river, isTablet]);
}

export function getScreenConfiguration(
  river: RiverRecord | undefined,
  isTablet: boolean,
): ScreenConfiguration {
  if (!river) return {};
  const { rules = {}, styles = {} } = river;
  // One prefix serves all styles, so tablet and phone values never mix.
  const prefix = isTablet && styles.tablet_theme ? 'tablet_screen_' : 'screen_';
  const backgroundColor = styles[`${prefix}background_color`];

  const spacings = SPACINGS.flatMap((key) => {
    const value = styles[prefix + key];
    const number = Number(value);
    // An empty string must be caught before the number check, because `Number('')` is 0 and would
    // pass as a real spacing.
    return isEmptyOrNil(value) || Number.isNaN(number) ? [] : [[camelCase(key), number]];
  });

  // A ratio of 2 becomes 1. A ratio of 0 counts as missing and becomes about 0.4.
  return {
    preTriggerRatio: (Number(rules.pre_trigger_ratio) || DEFAULT_TRIGGER_RATIO) - 1,
    lazyLoadingEnabled: rules.lazy_loading_enabled !== false && rules.lazy_loading_enabled !== 'false',
    ...(isEmptyOrNil(backgroundColor) ? {} : { backgroundColor: backgroundColor as string }),
    ...Object.fromEntries(spacings),
  };
}
