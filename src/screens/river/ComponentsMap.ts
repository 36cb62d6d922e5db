import type { ComponentType } from 'react';
import type { ScrollViewProps } from 'react-native';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import type { RiverRecord, UIComponentRecord } from '../../core/types/configuration';
import type { PipesFeed } from '../../core/types/feed';
import { isTV } from '../../core/utils/platform';
import { MobileComponentsMap } from './MobileComponentsMap';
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
  /** For televisions: how far below their anchor points the components rest. */
  readonly extraAnchorPointYOffset?: number;
  /** Fills components that have no data source of their own. */
  readonly getStaticComponentFeed?: StaticFeedSource;
  readonly pullToRefreshProps?: PullToRefreshProps;
  /** Shown when every component has failed. */
  readonly ErrorView?: ComponentType;
  /** Settings for the list, before its own. */
  readonly scrollViewExtraProps?: ScrollViewProps;
}

/** Lays a screen's components out. */
export const ComponentsMap: ComponentType<ComponentsMapProps> = isTV()
  ? whenDrawn(async () => (await import('./television/TelevisionComponentsMap')).TelevisionComponentsMap)
  : MobileComponentsMap;
