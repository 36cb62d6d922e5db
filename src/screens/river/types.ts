import type { ComponentType } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { CellRenderer } from '../../cells/engine/types';
import type { FocusNeighbours } from '../../core/focus/focusNode';
import type { Navigator } from '../../core/navigation/types';
import type { RiverRecord, UIComponentRecord } from '../../core/types/configuration';
import type { FeedCacheRecord, PipesFeed } from '../../core/types/feed';

/** The state of a component's feed. A feed that is not requested, such as favourites, has no `loading`. */
export type FeedState = Partial<FeedCacheRecord>;

export type ReloadData = (silent?: boolean, callback?: () => void) => void;

export interface LoadFailure {
  readonly error: unknown;
  readonly index?: number;
}

export type StaticFeedSource = (request: {
  readonly index: number;
  readonly component: UIComponentRecord;
}) => Promise<PipesFeed | null | undefined>;

interface PullToRefreshItemProps {
  readonly refreshing: boolean;
  /** Called when the component's reload has ended. */
  readonly refreshCallback: () => void;
}

/** The props of every UI component. */
export interface UIComponentProps {
  readonly component: UIComponentRecord;
  readonly componentIndex: number;
  readonly CellRenderer: CellRenderer;
  readonly vettoPipesData: FeedState;
  /** Reports that the component is ready to be shown. The rows below it wait for this report. */
  readonly onLoadFinished: () => void;
  /**
   * Reports that the feed is loading, also when it reloads, and that the component shows nothing yet.
   * `isRetried` is true if the feed has failed before, and counts as failed until it has loaded.
   */
  readonly onLoadStarted?: (isRetried: boolean) => void;
  /** Reports that the component cannot be shown. `index` is the component's own `componentIndex`. */
  readonly onLoadFailed?: (failure: LoadFailure) => void;
  /** Appends the feed's next page. Repeated calls load it only once. Without a next page, does nothing. */
  readonly loadNextData: () => void;
  /** Called when the first entry appears or disappears. A refresh may wait until it is visible. */
  readonly onStartSeen?: (isSeen: boolean) => void;
  readonly reloadData?: ReloadData;
  readonly navigator?: Navigator;
  readonly riverId?: string;
  readonly groupId?: string;
  /** True when the river is shown inside another screen, such as a tab. */
  readonly isScreenWrappedInContainer?: boolean;
  /** The address of a feed that the river sets. It replaces the feed in the component's own record. */
  readonly feedUrl?: string | null;
  readonly getStaticComponentFeed?: StaticFeedSource;
  readonly pullToRefreshRiverItemProps?: PullToRefreshItemProps;
  /** Set by a group for its children: whether the group's feed has entries. */
  readonly groupHasData?: boolean;
  /** On televisions: true when the component is inside a group. */
  readonly inGroup?: boolean;
  /** On televisions: whether the focus is inside the component. */
  readonly focused?: boolean;
  /** On televisions: the elements that the arrow keys reach from the component. */
  readonly parentFocus?: FocusNeighbours;
  /**
   * On televisions: scrolls the river until the row that lies `offset` below the component's top is at the
   * anchor point. In a group, `index` names the child whose anchor point counts. With `remember`, the river
   * scrolls to the same offset again when the focus returns to the component.
   */
  readonly scrollRiverByOffset?: (
    offset: number,
    remember: boolean,
    componentId: string,
    index?: number,
  ) => void;
  /** On televisions: a component calls this with false while it shows none of its elements. */
  readonly setIsFocusable?: (isFocusable: boolean) => void;
  /** While this returns false, an empty view is shown instead of the component. */
  readonly isReadyToRender?: (index: number) => boolean;
}

interface PullToRefreshProps {
  readonly refreshing: boolean;
  readonly onRefresh: (refreshing: boolean) => void;
  readonly screenData: RiverRecord;
}

export interface ComponentsMapProps {
  readonly riverComponents: readonly UIComponentRecord[];
  readonly riverId?: string;
  /** A feed of feeds: each entry names the feed of the component at the same position. */
  readonly feed?: PipesFeed;
  /** True if `feed` could not be loaded. The components then show the feeds in their own records. */
  readonly hasFeedFailed?: boolean;
  readonly groupId?: string;
  readonly isScreenWrappedInContainer?: boolean;
  /** On televisions: how far below its anchor point a focused component stops. */
  readonly extraAnchorPointYOffset?: number;
  /** Provides the feeds of components that have no data source of their own. */
  readonly getStaticComponentFeed?: StaticFeedSource;
  readonly pullToRefreshProps?: PullToRefreshProps;
  /** Shown when a component has failed and no other component shows anything. */
  readonly ErrorView?: ComponentType;
  /** Props for the scrolling list. They override the list's own props. */
  readonly scrollViewExtraProps?: ScrollViewProps;
}

/** The props of a screen plugin's component. All further props of the caller are passed on. */
export interface ScreenPluginProps {
  readonly screenId?: string | null;
  readonly screenData?: unknown;
  readonly configuration?: unknown;
  readonly screenType?: string;
  readonly focused?: boolean;
  readonly parentFocus?: object;
  readonly [input: string]: unknown;
}
