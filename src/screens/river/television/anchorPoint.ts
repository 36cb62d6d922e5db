import { traitsOf } from '../../../core/plugins/componentTraits';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { isEmptyOrNil } from '../../../core/utils/empty';

/** Returns how far below the top of the screen the focused component stops, if its record says so. */
export const ownAnchorPoint = ({ styles }: UIComponentRecord): number | undefined => {
  const value = styles?.component_anchor_point_y;
  const number = Number(value);
  return isEmptyOrNil(value) || Number.isNaN(number) ? undefined : number;
};

/** A group has the anchor point of its first child that is not a header. */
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

/** Returns the component with this id or, if the component is a group, its child at `index`. */
export function findTarget(
  components: readonly UIComponentRecord[],
  id: string,
  index: number | undefined,
): UIComponentRecord | undefined {
  const component = components.find((candidate) => candidate.id === id);
  return component && isGroup(component) ? component.ui_components?.[index ?? -1] : component;
}

/** Returns true if the screen consists of a screen picker, which arranges the whole screen itself. */
export const isScreenPicker = ([first]: readonly UIComponentRecord[]): boolean =>
  first !== undefined && traitsOf(first).role === 'screen';

const isGroup = (component: UIComponentRecord): boolean => traitsOf(component).role === 'group';
