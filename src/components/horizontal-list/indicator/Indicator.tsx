/*
 * Draws the dots for a row of cells from a count, an active index and a configuration. The order
 * of the dots is worked out here and not left to the layout: in right-to-left languages the
 * indices are reversed, and the check for the last dot is reversed with them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Unmirrored } from '../../../core/layout/Unmirrored';
import { useIsRTL } from '../../../core/utils/localization';
import { Gutter } from '../../common/Gutter';

export interface IndicatorConfiguration {
  readonly toggled: boolean;
  /** "below" puts the dots below the list. Every other value puts them on top of the list. */
  readonly position: string;
  readonly height: number;
  readonly width: number;
  readonly backgroundColorDefault: string;
  readonly backgroundColorActive: string;
  readonly borderColorDefault: string;
  readonly borderColorActive: string;
  readonly borderWidth: number;
  readonly borderRadius: number;
  /**
   * "left" and "right" move the dots to that side, and every other value centres them.
   */
  readonly alignment: string;
  readonly gutterWidth: number;
  /**
   * Used only below the list. On top of it, the row of dots is placed by its other three margins.
   */
  readonly marginTop: number;
  readonly marginRight: number;
  readonly marginBottom: number;
  readonly marginLeft: number;
}

interface IndicatorProps {
  readonly itemsCount: number;
  readonly activeIndex: number;
  readonly configuration: IndicatorConfiguration;
}

const ALIGNMENTS: Readonly<Record<string, 'flex-start' | 'flex-end'>> = {
  left: 'flex-start',
  right: 'flex-end',
};

/** A row of dots, one for each cell. The active dot shows which cell is the first in view. */
export const Indicator = memo(({ itemsCount, activeIndex, configuration }: IndicatorProps) => {
  const isRTL = useIsRTL();
  // An empty list has no dots. The return comes after the hook, which has to run at each render.
  if (itemsCount <= 0 || !configuration.toggled) return null;

  return (
    <Unmirrored style={[styles.row, getRowStyle(configuration)]}>
      {makeList(itemsCount, isRTL).map((index) => (
        <Dot
          key={index}
          isActive={index === activeIndex}
          isLast={isLast(index, itemsCount, isRTL)}
          configuration={configuration}
        />
      ))}
    </Unmirrored>
  );
});

interface DotProps {
  readonly isActive: boolean;
  readonly isLast: boolean;
  readonly configuration: IndicatorConfiguration;
}

/**
 * Memoized, so that moving from one cell to the next renders only the two dots whose `isActive`
 * changes, as long as the configuration is the same object.
 */
const Dot = memo(({ isActive, isLast, configuration }: DotProps) => {
  const { width, height, borderRadius, borderWidth, gutterWidth } = configuration;
  const colours = isActive
    ? { backgroundColor: configuration.backgroundColorActive, borderColor: configuration.borderColorActive }
    : {
        backgroundColor: configuration.backgroundColorDefault,
        borderColor: configuration.borderColorDefault,
      };
  return (
    <>
      <View style={{ width, height, borderRadius, borderWidth, ...colours }} />
      {isLast ? null : <Gutter gutterWidth={gutterWidth} />}
    </>
  );
});

/**
 * On top of the list the row is taken out of the layout and so adds no height.
 */
function getRowStyle({ position, alignment, ...margins }: IndicatorConfiguration) {
  const { marginTop, marginRight, marginBottom, marginLeft } = margins;
  const place =
    position === 'below'
      ? { marginTop, marginRight, marginBottom, marginLeft }
      : ({ position: 'absolute', bottom: marginBottom, left: marginLeft, right: marginRight } as const);
  return { justifyContent: ALIGNMENTS[alignment] ?? 'center', ...place } as const;
}

/**
 * Three cells give 0, 1, 2, or 2, 1, 0 from right to left. The numbers stay those of the cells, so
 * they can be compared with the active index.
 */
function makeList(count: number, isRTL: boolean): readonly number[] {
  const indices = Array.from({ length: count }, (_, index) => index);
  return isRTL ? indices.reverse() : indices;
}

/**
 * The last dot drawn has no gutter after it, which would shift centred dots. From right to left,
 * that is the dot of cell 0.
 */
const isLast = (index: number, count: number, isRTL: boolean): boolean =>
  isRTL ? index <= 0 : index + 1 >= count;

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
