/*
 * Chooses what appears below the search field: a fallback screen, a placeholder while the feed
 * loads, or the river's components. The components receive the loaded feed, or the news that it
 * has failed, so that they can still show feeds of their own.
 */
import { memo } from 'react';
import { Keyboard } from 'react-native';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { useFeedLoader } from '../../../feeds/useFeedLoader';
import { ComponentsMap } from '../../river/ComponentsMap';
import { FeedGap } from '../../river/chrome/FeedGap';
import { RiverError } from '../../river/chrome/RiverError';
import { River } from '../../river/River';

interface Props {
  readonly shouldShowResults: boolean;
  readonly riverComponents?: readonly UIComponentRecord[];
  readonly screenId: string;
  /** The screen that is shown while `shouldShowResults` is false. */
  readonly fallbackScreenId?: string;
  readonly feedUrl?: string;
  readonly groupId?: string;
}

export const SearchResults = memo(function SearchResults(props: Props) {
  const { shouldShowResults, riverComponents = [], screenId, fallbackScreenId, feedUrl, groupId } = props;
  // Called before the early return to keep the order of hooks the same on every render.
  const feed = useFeedLoader({ feedUrl });

  if (!shouldShowResults) {
    // The key makes React mount a new river when the fallback screen changes, instead of reusing
    // the old one's state.
    return fallbackScreenId ? (
      <River
        key={fallbackScreenId}
        screenId={fallbackScreenId}
        groupId={groupId}
        scrollViewExtraProps={listProps}
      />
    ) : null;
  }
  // An error left from an earlier attempt does not count while a new one is loading.
  const hasFeedFailed = Boolean(feed.error) && !feed.loading;
  // Without a `feedUrl` there is nothing to wait for, and data that is already present stays on
  // screen during a reload.
  if (feedUrl && !feed.data && !hasFeedFailed) return <FeedGap feed={feed} />;
  return (
    <ComponentsMap
      riverId={screenId}
      groupId={groupId}
      riverComponents={riverComponents}
      feed={feed.data ?? undefined}
      hasFeedFailed={hasFeedFailed}
      ErrorView={RiverError}
      scrollViewExtraProps={listProps}
    />
  );
});

const listProps = {
  onScrollBeginDrag: Keyboard.dismiss,
  // the first tap on a result opens it, even while the keyboard is open
  keyboardShouldPersistTaps: 'handled',
} as const;
