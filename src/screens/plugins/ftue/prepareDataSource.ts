import type { Rivers } from '../../../core/store/types';
import type { RiverRecord, Section } from '../../../core/types/configuration';
import { getOwn } from '../../../core/utils/objects';
import { PLUGIN_ID } from './ftueLogger';

/** One of the steps that a new visitor sees. */
export interface FtueDataSourceItem {
  readonly screenId: string;
  readonly river: RiverRecord;
  /** The button for the next step is disabled: only the content of this step can open the next step. */
  readonly flowBlocker: boolean;
  /** The visitor has already moved on from this step. */
  readonly finished: boolean;
}

/**
 * The configuration keys of each step: `screen` names its screen, and `blockers` make it a flow blocker. The
 * key of the fourth screen is really `screen_flow_blocker_4`, although it reads like a blocker.
 */
const STEPS = [
  { screen: 'screen_selector_1', blockers: ['screen_flow_blocker_1'] },
  { screen: 'screen_selector_2', blockers: ['screen_flow_blocker_2'] },
  { screen: 'screen_selector_3', blockers: ['screen_flow_blocker_3'] },
  { screen: 'screen_flow_blocker_4', blockers: [] },
  { screen: 'screen_selector_5', blockers: ['screen_flow_blocker_5', 'screen_5_flow_blocker'] },
] as const;

/**
 * Returns the configured steps in their order, without steps whose screen is missing from the layout, or would
 * open steps inside this step.
 */
export function prepareDataSource(
  general: Section,
  rivers: Rivers,
  finished: readonly string[] = [],
): readonly FtueDataSourceItem[] {
  return STEPS.flatMap(({ screen, blockers }) => {
    const river = getOwn(rivers, general[screen] as string | undefined);
    if (!river || river.type === PLUGIN_ID) return [];
    const flowBlocker = blockers.some((key) => String(general[key]) === 'true');
    return [{ screenId: river.id, river, flowBlocker, finished: finished.includes(river.id) }];
  });
}
