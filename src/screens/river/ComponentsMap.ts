import type { ComponentType } from 'react';
import type { FlatListProps } from 'react-native';
import type { RiverRecord, UIComponentRecord } from '../../core/types/configuration';
import type { PipesFeed } from '../../core/types/feed';
import { isTV } from '../../core/utils/platform';
import { MobileComponentsMap } from './MobileComponentsMap';
import { TelevisionComponentsMap } from './TelevisionComponentsMap';
import type { StaticFeedSource } from './types';

export interface PullToRefreshProps {
  readonly refreshing: boolean;
  readonly onRefresh: (refreshing: boolean) => void;
  readonly screenData: RiverRecord;
}

export interface ComponentsMapProps {
  readonly riverComponents: readonly UIComponentRecord[];
  readonly riverId?: string;
  /** Gives the components their feeds by position. */
  readonly feed?: PipesFeed;
  readonly groupId?: string;
  readonly isScreenWrappedInContainer?: boolean;
  /** Fills components that have no data source of their own. */
  readonly getStaticComponentFeed?: StaticFeedSource;
  readonly pullToRefreshProps?: PullToRefreshProps;
  /** Shown when every component has failed. */
  readonly ErrorView?: ComponentType;
  /** Settings for the list, before its own. */
  readonly scrollViewExtraProps?: Partial<FlatListProps<UIComponentRecord>>;
}

/** Lays a screen's components out. */
export const ComponentsMap: ComponentType<ComponentsMapProps> = isTV()
  ? TelevisionComponentsMap
  : MobileComponentsMap;
