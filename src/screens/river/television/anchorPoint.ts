import { traitsOf } from '../../../core/plugins/componentTraits';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { isEmptyOrNil } from '../../../core/utils/empty';

/** How far below the top of the screen the component comes to rest, where its record says so. */
export const ownAnchorPoint = ({ styles }: UIComponentRecord): number | undefined => {
  const value = styles?.component_anchor_point_y;
  const number = Number(value);
  return isEmptyOrNil(value) || Number.isNaN(number) ? undefined : number;
};

/** A group rests where its first child does; headers don't count. */
export function getComponentAnchorPoint(component: UIComponentRecord): number | undefined {
  const { ui_components = [] } = component;
  return isGroup(component) && ui_components.length > 0
    ? getFirstComponentAnchorPoint(ui_components)
    : ownAnchorPoint(component);
}

export function getFirstComponentAnchorPoint(components: readonly UIComponentRecord[]): number | undefined {
  const first = components.find((component) => traitsOf(component).role !== 'header');
  return first && getComponentAnchorPoint(first);
}

/** The component of that id, or its child at the position when it is a group. */
export function findTarget(
  components: readonly UIComponentRecord[],
  id: string,
  index: number | undefined,
): UIComponentRecord | undefined {
  const component = components.find((candidate) => candidate.id === id);
  return component && isGroup(component) ? component.ui_components?.[index ?? -1] : component;
}

/** A picker of screens lays its screen out by itself. */
export const isScreenPicker = ([first]: readonly UIComponentRecord[]): boolean =>
  first !== undefined && traitsOf(first).role === 'screen';

const isGroup = (component: UIComponentRecord): boolean => traitsOf(component).role === 'group';
