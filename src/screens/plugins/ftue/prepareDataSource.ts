import type { Rivers } from '../../../core/store/types';
import type { RiverRecord, Section } from '../../../core/types/configuration';
import { getOwn } from '../../../core/utils/objects';

/** One step of the first visit. */
export interface FtueDataSourceItem {
  readonly screenId: string;
  readonly river: RiverRecord;
  /** Only what the step itself shows leads on. */
  readonly flowBlocker: boolean;
  /** The visitor has moved on from it. */
  readonly finished: boolean;
}

/** Where each step's screen is named, and what makes it block. The fourth one's screen has a switch's name. */
const STEPS = [
  { screen: 'screen_selector_1', blockers: ['screen_flow_blocker_1'] },
  { screen: 'screen_selector_2', blockers: ['screen_flow_blocker_2'] },
  { screen: 'screen_selector_3', blockers: ['screen_flow_blocker_3'] },
  { screen: 'screen_flow_blocker_4', blockers: [] },
  { screen: 'screen_selector_5', blockers: ['screen_flow_blocker_5', 'screen_5_flow_blocker'] },
] as const;

/** The configured steps whose screens the layout has, in their order. */
export function prepareDataSource(
  general: Section,
  rivers: Rivers,
  finished: readonly string[] = [],
): readonly FtueDataSourceItem[] {
  return STEPS.flatMap(({ screen, blockers }) => {
    const river = getOwn(rivers, general[screen] as string | undefined);
    if (!river) return [];
    const flowBlocker = blockers.some((key) => String(general[key]) === 'true');
    return [{ screenId: river.id, river, flowBlocker, finished: finished.includes(river.id) }];
  });
}
