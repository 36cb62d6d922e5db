/*
 * Draws one row of a river and decides when its content exists. The parent holds `inViewport`, and
 * the row asks for changes through `setInViewport` when `ViewportAware` reports entering or
 * leaving, or when the boundary reports a failure. The callbacks from `useRowReports` go down to
 * the component together with the height measured on leaving.
 */
import { isEqual } from 'es-toolkit';
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UIComponentRecord } from '../../core/types/configuration';
import { ComponentBoundary } from './ComponentBoundary';
import { RiverComponent, type RiverComponentProps } from './RiverComponent';
import { canBeLetGo } from './rows/canBeLetGo';
import { RowOffsetsContext } from './rows/RowOffsetsContext';
import type { ReportRow } from './rows/useRowOrder';
import { useRowReports } from './rows/useRowReports';
import { useScreenConfiguration } from './useScreenConfiguration';
import { RenderInViewport } from './viewport/RenderInViewport';
import { ViewportAware } from './viewport/ViewportAware';

/** Rows are rendered before they become visible: at least this many heights of the visible part ahead. */
const AHEAD_RATIO = 1;

interface RiverItemProps
  extends Omit<RiverComponentProps, 'component' | 'componentIndex' | 'onLoadFinished' | 'onLoadFailed'> {
  readonly item: UIComponentRecord;
  readonly index: number;
  readonly readyToBeDisplayed: boolean;
  /**
   * The memo compares props deeply: an equal record that was built anew causes no render, but a
   * new function does, so callbacks should keep their identity.
   */
  readonly reportRow: ReportRow;
  readonly inViewport: boolean;
  readonly setInViewport: (id: string, inViewport: boolean) => void;
}

/** One row of a river. Far from the visible part, an empty view of the same height can replace it. */
export const RiverItem = memo(function RiverItem({
  item,
  index,
  readyToBeDisplayed,
  reportRow,
  inViewport,
  setInViewport,
  ...inputs
}: RiverItemProps) {
  const { id } = item;
  const { preTriggerRatio = 0, lazyLoadingEnabled } = useScreenConfiguration(inputs.riverId);
  // Only an explicit `false` turns lazy loading off; undefined leaves the row waiting for the
  // viewport.
  const isDrawn = inViewport || (readyToBeDisplayed && lazyLoadingEnabled === false);
  const reports = useRowReports(id, isDrawn, reportRow);
  const [height, setHeight] = useState<number>();
  // Kept above `RenderInViewport`, so the same map remains when the row's content is replaced and
  // drawn again.
  const [offsets] = useState(() => new Map<string, number>());

  if (!readyToBeDisplayed && !isDrawn) return null;
  return (
    <ComponentBoundary
      component={item}
      onFailure={(error) => {
        reports.onLoadFailed({ error, index });
        setInViewport(id, false);
      }}
    >
      <ViewportAware
        preTriggerRatio={Math.max(preTriggerRatio, AHEAD_RATIO)}
        onViewportEnter={() => setInViewport(id, true)}
        onViewportLeave={(layout) => {
          // A hidden or unmeasured row has no usable height for its replacement, so leaving is
          // ignored and the row stays drawn.
          if (!readyToBeDisplayed || !layout.height || inputs.getStaticComponentFeed || !canBeLetGo(item))
            return;
          setHeight(layout.height);
          setInViewport(id, false);
        }}
        style={!readyToBeDisplayed && styles.waiting}
      >
        <RowOffsetsContext value={offsets}>
          <RenderInViewport
            {...inputs}
            {...reports}
            inViewport={inViewport}
            lazyLoadingEnabled={lazyLoadingEnabled}
            height={height}
            Component={RiverComponent}
            id={id}
            component={item}
            componentIndex={index}
          />
        </RowOffsetsContext>
      </ViewportAware>
    </ComponentBoundary>
  );
}, isEqual);

/**
 * Hides a row that is mounted before it may be displayed, without taking space in the list.
 */
const styles = StyleSheet.create({ waiting: { display: 'none' } });
