import type { ComponentType } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { CellRenderer } from '../../cells/engine/types';
import type { FocusNeighbours } from '../../core/focus/focusNode';
import type { Navigator } from '../../core/navigation/types';
import type { RiverRecord, UIComponentRecord } from '../../core/types/configuration';
import type { FeedCacheRecord, PipesFeed } from '../../core/types/feed';

/** What a component is told of its feed. A feed that never loads, such as the favourites, has no `loading`. */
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

/** What every UI component is given, whoever draws it. */
export interface UIComponentProps {
  readonly component: UIComponentRecord;
  readonly componentIndex: number;
  readonly CellRenderer: CellRenderer;
  readonly vettoPipesData: FeedState;
  /** Reports that the component is ready to be shown: the rows below wait for it. */
  readonly onLoadFinished: () => void;
  /** Reports that the component's feed is on its way, for the first time or anew, and nothing is shown of it. */
  readonly onLoadStarted?: () => void;
  /** Reports that it cannot be shown; `index` is the component's own. */
  readonly onLoadFailed?: (failure: LoadFailure) => void;
  /** Appends the feed's next page, once however often it is called; missing where the feed doesn't go on. */
  readonly loadNextData?: () => void;
  /** Told whether the first entry is in sight: refreshing waits for it once further pages are there. */
  readonly onStartSeen?: (isSeen: boolean) => void;
  readonly reloadData?: ReloadData;
  readonly navigator?: Navigator;
  readonly riverId?: string;
  readonly groupId?: string;
  /** The river stands inside another screen, such as a tab. */
  readonly isScreenWrappedInContainer?: boolean;
  /** A feed chosen by the river, before the component's own. */
  readonly feedUrl?: string | null;
  readonly getStaticComponentFeed?: StaticFeedSource;
  readonly pullToRefreshRiverItemProps?: PullToRefreshItemProps;
  /** Given by groups to their children: whether the group's feed holds entries. */
  readonly groupHasData?: boolean;
  /** On televisions: the component is a group's child. */
  readonly inGroup?: boolean;
  /** On televisions: whether the remote control's focus lies within the component. */
  readonly focused?: boolean;
  /** On televisions: where keys lead from the component. They find their way without it, too. */
  readonly parentFocus?: FocusNeighbours;
  /**
   * On televisions: brings what lies `offset` below the top of the component of that id to its anchor point; `index` is
   * the child's when that is a group. The river returns to a remembered offset when the focus does.
   */
  readonly scrollRiverByOffset?: (
    offset: number,
    remember: boolean,
    componentId: string,
    index?: number,
  ) => void;
  /** On televisions: a component that has elements but shows none says no. */
  readonly setIsFocusable?: (isFocusable: boolean) => void;
  /** Television rivers hold a component back while this says no. */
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
  /** Gives the components their feeds by position. */
  readonly feed?: PipesFeed;
  /** That feed could not be loaded: the components show their own, if they have any. */
  readonly hasFeedFailed?: boolean;
  readonly groupId?: string;
  readonly isScreenWrappedInContainer?: boolean;
  /** For televisions: how far below their anchor points the components rest. */
  readonly extraAnchorPointYOffset?: number;
  /** Fills components that have no data source of their own. */
  readonly getStaticComponentFeed?: StaticFeedSource;
  readonly pullToRefreshProps?: PullToRefreshProps;
  /** Shown when a component has failed and no other shows anything. */
  readonly ErrorView?: ComponentType;
  /** Settings for the list, before its own. */
  readonly scrollViewExtraProps?: ScrollViewProps;
}

/** What a screen plugin's component is given; the caller's own inputs travel along. */
export interface ScreenPluginProps {
  readonly screenId?: string | null;
  readonly screenData?: unknown;
  readonly configuration?: unknown;
  readonly screenType?: string;
  readonly focused?: boolean;
  readonly parentFocus?: object;
  readonly [input: string]: unknown;
}
