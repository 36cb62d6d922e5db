import type { UIComponentRecord } from '../../../core/types/configuration';
import { isEmptyOrNil } from '../../../core/utils/empty';

const HEADER = 'group-info-lm';
const GROUP = 'group-lm';
const SCREEN_PICKERS: readonly unknown[] = ['screen-picker-lm-tv', 'screen_picker'];

/** How far below the top of the screen the component comes to rest, where its record says so. */
export const ownAnchorPoint = ({ styles }: UIComponentRecord): number | undefined => {
  const value = styles?.component_anchor_point_y;
  const number = Number(value);
  return isEmptyOrNil(value) || Number.isNaN(number) ? undefined : number;
};

/** A group rests where its first child does; headers don't count. */
export function getComponentAnchorPoint(component: UIComponentRecord): number | undefined {
  const { component_type, ui_components = [] } = component;
  const isGroup = component_type === GROUP && ui_components.length > 0;
  return isGroup ? getFirstComponentAnchorPoint(ui_components) : ownAnchorPoint(component);
}

export function getFirstComponentAnchorPoint(components: readonly UIComponentRecord[]): number | undefined {
  const first = components.find(({ component_type }) => component_type !== HEADER);
  return first && getComponentAnchorPoint(first);
}

/** The component of that id, or its child at the position when it is a group. */
export function findTarget(
  components: readonly UIComponentRecord[],
  id: string,
  index: number | undefined,
): UIComponentRecord | undefined {
  const component = components.find((candidate) => candidate.id === id);
  return component?.component_type === GROUP ? component.ui_components?.[index ?? -1] : component;
}

/** A picker of screens lays its screen out by itself. */
export const isScreenPicker = ([first]: readonly UIComponentRecord[]): boolean =>
  SCREEN_PICKERS.includes(first?.component_type);
