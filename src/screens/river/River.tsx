import { memo, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { useAnalytics } from '../../core/analytics/AnalyticsContext';
import { ContainerContext } from '../../core/contexts/ContainerContext';
import { allowedOrientationsForScreen } from '../../core/layout/orientation';
import { useCurrentScreenData } from '../../core/navigation/useCurrentScreenData';
import { useIsCurrentScreen, useNavigation } from '../../core/navigation/useNavigation';
import { useStoreState } from '../../core/store/bindings';
import type { RiverRecord } from '../../core/types/configuration';
import type { PipesFeed } from '../../core/types/feed';
import { useMemoizedIsTablet } from '../../core/utils/dimensions';
import { isTV } from '../../core/utils/platform';
import { useFeedLoader } from '../../feeds/useFeedLoader';
import { FeedGap } from './chrome/FeedGap';
import { useFeedPrefetch } from './feed/useFeedPrefetch';
import { GeneralContentScreen } from './GeneralContentScreen';
import { riverLogger } from './riverLogger';
import { ScreenResolver } from './ScreenResolver';
import { type WithRiverProps, withRiver } from './withRiver';

export interface RiverProps extends WithRiverProps {
  readonly feedUrl?: string;
  /** True when the river is shown inside another screen, such as a tab. */
  readonly isInsideContainer?: boolean;
  readonly groupId?: string;
  /** Props for the scrolling list of components. They override the list's own props. */
  readonly scrollViewExtraProps?: object;
}

const RiverOfRecord = withRiver<RiverProps>(function RiverComponent({ river, screenData, ...props }) {
  const opened = screenData as OpenedWith;
  const feedUrl = props.feedUrl ?? opened.content?.src;
  const isV1 = useStoreState(({ appData }) => appData.layoutVersion === 'v1');
  useFeedPrefetch(river);
  useScreenOrientation();
  useContainerFlag(props.isInsideContainer);
  useScreenEvent(screenData, isTV() && props.isInsideContainer === true);

  if (river.type === 'general_content') {
    return <ContentRiver {...props} river={river} opened={opened} feedOfFeeds={isV1 ? feedUrl : undefined} />;
  }

  const shown = feedUrl && isV1 ? { ...river, data: { ...river.data, source: feedUrl } } : river;
  return (
    <ScreenResolver
      screenId={river.id}
      screenType={river.type}
      screenData={{ groupId: props.groupId, ...opened, ...shown }}
    />
  );
});

/**
 * One screen of the layout: a list of components, or the screen plugin that the river's type names. Every
 * river has its own `ContainerContext`, which tells the components inside whether the river is part of
 * another screen.
 */
export const River = ContainerContext.withProvider(RiverOfRecord);

function useContainerFlag(isInsideContainer = false): void {
  const { setIsScreenWrappedInContainer } = ContainerContext.useSource().get();
  useLayoutEffect(
    () => setIsScreenWrappedInContainer(isInsideContainer),
    [isInsideContainer, setIsScreenWrappedInContainer],
  );
}

/** Reports a river inside another screen to analytics. Other rivers are reported when their route opens. */
function useScreenEvent(screenData: object, isReported: boolean): void {
  const { sendScreenEvent } = useAnalytics();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the river mounts
  useEffect(() => {
    if (isReported) sendScreenEvent(screenData);
  }, []);
}

interface OpenedWith {
  readonly title?: string;
  readonly content?: { readonly src?: string };
}

interface ContentRiverProps extends Omit<RiverProps, 'screenId' | 'screenData' | 'feedUrl'> {
  readonly river: RiverRecord;
  readonly opened: OpenedWith;
  /** Address of a feed whose entries name the components' feeds. */
  readonly feedOfFeeds: string | undefined;
}

/** Memoized, because the river around it renders after every navigation and every tapped entry. */
const ContentRiver = memo(function ContentRiver({
  river,
  opened,
  feedOfFeeds,
  isInsideContainer,
  ...props
}: ContentRiverProps) {
  const [refreshing, onRefresh] = useState(false);
  const pullToRefreshProps = useMemo(
    () => (river.rules?.pull_to_refresh_enabled ? { refreshing, onRefresh, screenData: river } : undefined),
    [river, refreshing],
  );
  const screen = {
    screenId: river.id,
    groupId: props.groupId,
    isScreenWrappedInContainer: isInsideContainer,
    scrollViewExtraProps: props.scrollViewExtraProps,
    componentsMapExtraProps: { pullToRefreshProps },
  };

  if (!feedOfFeeds) return <GeneralContentScreen {...screen} />;
  // on televisions, the menu's header also names a screen that is shown beside a screen picker
  const isTitled = isTV() || !isInsideContainer;
  return (
    <FeedLoader feedUrl={feedOfFeeds} refreshing={refreshing}>
      {(feed) => (
        <>
          {isTitled ? <ScreenTitle title={feed.title ?? opened.title} summary={feed.summary} /> : null}
          <GeneralContentScreen {...screen} feed={feed} />
        </>
      )}
    </FeedLoader>
  );
});

/** Renders its children when the feed has loaded, and keeps them while a pull to refresh reloads the feed. */
function FeedLoader({
  feedUrl,
  refreshing,
  children,
}: {
  feedUrl: string;
  refreshing: boolean;
  children: (feed: PipesFeed) => React.ReactNode;
}) {
  const feed = useFeedLoader({ feedUrl, refreshing });
  return feed.data ? children(feed.data) : <FeedGap feed={feed} />;
}

/** Shows the feed's texts in the nav bar or in a television's menu, as long as this is the current screen. */
function ScreenTitle({ title, summary }: { title?: string; summary?: string }) {
  const { setScreenTitle, setScreenSummary } = useNavigation();
  const isCurrent = useIsCurrentScreen();
  // before the next frame, so that no screen shows the title of another one
  useLayoutEffect(() => {
    if (!isCurrent) return;
    setScreenTitle(title);
    setScreenSummary(summary);
    return () => {
      setScreenTitle(null);
      setScreenSummary(null);
    };
  }, [isCurrent, title, summary, setScreenTitle, setScreenSummary]);
  return null;
}

/**
 * Allows only portrait on phones and only landscape on tablets, unless the host sets `isTabletPortrait`. For
 * a screen with a `screen_orientation` setting, the app's layout has already set the orientation.
 */
function useScreenOrientation(): void {
  const screen = useCurrentScreenData() as Partial<RiverRecord>;
  const isNamed = Boolean(screen.general?.screen_orientation);
  const isTablet = useMemoizedIsTablet();
  const isTabletPortrait = useStoreState(({ appData }) => appData.isTabletPortrait === true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the river mounts
  useEffect(() => {
    if (!isNamed)
      allowedOrientationsForScreen(isTablet && !isTabletPortrait ? 'landscapeSensor' : 'portrait');
    riverLogger.log({ message: 'mounting river', jsOnly: true });
  }, []);
}
