/*
 * Builds the scrolling list of a screen and decides which rows may be seen. `Rows` turns the
 * component records into rows, gives each one callbacks to report its loading and its visibility,
 * and passes the results back down as `readyToBeDisplayed` and `inViewport`. The same loading
 * order drives the footer, which shows progress while a row is unfinished and gives way to the
 * error view when the screen has failed.
 */
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FIRST_ROWS } from '../../core/plugins/preload';
import { useTheme } from '../../core/theme/ThemeManager';
import { isEmptyOrNil } from '../../core/utils/empty';
import { RefreshControl } from './chrome/RefreshControl';
import { RiverFooter } from './chrome/RiverFooter';
import { RiverItem } from './RiverItem';
import { getRows } from './rows/getRows';
import { useEmptyScreen } from './rows/useEmptyScreen';
import { useRefreshEnd } from './rows/useRefreshEnd';
import { useRowOrder } from './rows/useRowOrder';
import type { ComponentsMapProps } from './types';
import { type ScreenConfiguration, useScreenConfiguration } from './useScreenConfiguration';
import { useListHeight } from './viewport/useListHeight';
import { ViewportTracker } from './viewport/ViewportTracker';

/** Shows the components one below the other in a scrolling list. */
export function MobileComponentsMap({ scrollViewExtraProps, ...props }: ComponentsMapProps) {
  // These values are read without being removed from `props`, because `Rows` needs them too.
  // `scrollViewExtraProps` is taken out and spread last on the scroll view, so it can override the
  // settings here.
  const { riverId, pullToRefreshProps, isScreenWrappedInContainer } = props;
  const contentPadding = useContentPadding(riverId);

  return (
    <View style={styles.container}>
      <ViewportTracker>
        <ScrollView
          removeClippedSubviews
          scrollIndicatorInsets={INDICATOR_INSETS}
          contentContainerStyle={isScreenWrappedInContainer ? undefined : contentPadding}
          refreshControl={pullToRefreshProps && <RefreshControl {...pullToRefreshProps} />}
          {...scrollViewExtraProps}
        >
          <Rows {...props} />
        </ScrollView>
      </ViewportTracker>
    </View>
  );
}

/** A row appears only after all rows above it have loaded or failed, so that visible rows never jump. */
function Rows({
  riverComponents,
  riverId,
  feed,
  hasFeedFailed,
  pullToRefreshProps,
  ErrorView,
  ...itemProps
}: Omit<ComponentsMapProps, 'scrollViewExtraProps'>) {
  // The rows are computed again only if the records or the feed change identity. Callers should
  // therefore pass the same array while its content is the same.
  const rows = useMemo(() => getRows(riverComponents, feed), [riverComponents, feed]);
  const order = useRowOrder(rows);
  const { reportRow, readyRows, firstUnfinished } = order;
  // `hasFailed` selects the error view, and `isLoadingAnew` makes the footer act as if the first
  // row were still loading, even when no row is unfinished.
  const { rowsView, isLoadingAnew, hasFailed } = useEmptyScreen(order, hasFeedFailed);
  // this state changes outside transitions, which on slow devices wait until the user stops scrolling
  const [inViewport, setInViewport] = useIdSet(() => rows.slice(0, FIRST_ROWS).map(({ id }) => id));

  const onReloaded = useRefreshEnd({ rows, feed, inViewport, pullToRefreshProps });
  const refreshing = pullToRefreshProps?.refreshing;

  return (
    <>
      <View {...rowsView}>
        {rows.map((item, index) => (
          <RiverItem
            key={item.id}
            {...itemProps}
            item={item}
            index={index}
            riverId={riverId}
            feed={feed}
            readyToBeDisplayed={readyRows[index] ?? false}
            reportRow={reportRow}
            inViewport={inViewport.has(item.id)}
            setInViewport={setInViewport}
            refreshing={refreshing}
            onReloaded={onReloaded}
          />
        ))}
      </View>
      <Footer
        ErrorView={hasFailed ? ErrorView : undefined}
        visible={firstUnfinished !== -1 || isLoadingAnew}
        firstElementLoading={firstUnfinished === 0 || isLoadingAnew}
      />
    </>
  );
}

/**
 * The two flags come from the index of the first unfinished row. Index 0 sets both, index 2 sets
 * only `visible`, and -1 sets neither, unless the screen is loading anew.
 */
interface FooterProps extends Pick<ComponentsMapProps, 'ErrorView'> {
  readonly visible: boolean;
  readonly firstElementLoading: boolean;
}

function Footer({ ErrorView, firstElementLoading, ...footer }: FooterProps) {
  // The height is read before the branch, because hooks must run in the same order on each render.
  const listHeight = useListHeight();
  if (ErrorView) {
    return (
      <View style={{ height: listHeight }}>
        <ErrorView />
      </View>
    );
  }
  // The key contains the loading state and the height, so a change in either one mounts a new
  // footer instead of updating the old one.
  return (
    <RiverFooter
      key={`${firstElementLoading}-${listHeight}`}
      flatListHeight={listHeight}
      firstElementLoading={firstElementLoading}
      {...footer}
    />
  );
}

/** Returns a set of component ids and a function that adds or removes one id. */
function useIdSet(getFirst: () => readonly string[]) {
  const [ids, setIds] = useState<ReadonlySet<string>>(() => new Set(getFirst()));
  // The empty dependency list keeps this function the same for the life of the list, so passing it
  // to the rows never gives them a changed prop.
  const mark = useCallback((id: string, present = true) => {
    setIds((known) => {
      // Returning the known set tells React that nothing changed. Adding an id that is already
      // present, or removing an absent one, thus causes no update of the rows.
      if (known.has(id) === present) return known;
      // The set is copied because React compares state by identity and would miss a change made
      // inside the old set.
      const next = new Set(known);
      if (present) next.add(id);
      else next.delete(id);
      return next;
    });
  }, []);
  return [ids, mark] as const;
}

const SIDES = ['Top', 'Bottom', 'Left', 'Right'] as const;

function useContentPadding(riverId: string | undefined) {
  const configuration = useScreenConfiguration(riverId);
  const theme: Readonly<Record<string, unknown>> = useTheme();

  return useMemo(() => {
    // Each side is decided separately. If the screen has no own value for the top, `paddingTop`
    // takes the theme's `screen_padding_top`, while the other sides can still use the screen's
    // values.
    const paddings = SIDES.map((side) => {
      const own = configuration[`padding${side}` satisfies keyof ScreenConfiguration];
      return [`padding${side}`, isEmptyOrNil(own) ? theme[`screen_padding_${side.toLowerCase()}`] : own];
    });
    return Object.fromEntries(paddings);
  }, [configuration, theme]);
}

const INDICATOR_INSETS = { right: 1 };

const styles = StyleSheet.create({
  container: { flex: 1 },
});
