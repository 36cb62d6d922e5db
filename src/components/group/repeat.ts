import { range } from 'es-toolkit';
import { traitsOf } from '../../core/plugins/componentTraits';
import type { Section, UIComponentRecord } from '../../core/types/configuration';

type Children = readonly UIComponentRecord[];

/** Returns the group's children. Its rules can repeat them until there is room for all entries. */
export function generateRepeatableUIComponents(group: UIComponentRecord, entriesCount: number): Children {
  const base = getBaseComponents(group);
  const pattern = repeatPattern(base, group.rules);
  return pattern.length > 0 ? repeatedComponents(base, pattern, entriesCount) : base;
}

/** Returns the children that show entries, without repeating any. */
export const getBaseComponents = ({ ui_components = [] }: UIComponentRecord): Children =>
  ui_components.filter((child) => !isEmptyState(child));

/** Returns the children that the group's rules repeat. */
function repeatPattern(children: Children, rules: Section = {}): Children {
  const { repeat_pattern_type: type = 'no', repeat_num_of_components: count = 1 } = rules;
  if (type === 'no') return [];
  return type === 'last' ? children.slice(-Number(count) || 0) : children;
}

function repeatedComponents(base: Children, pattern: Children, entriesCount: number): Children {
  return range(componentsRepeatCount(base, pattern, entriesCount)).reduce<Children>(
    (components) => [...components, ...replacePositionWithOffset(pattern, components.length)],
    base,
  );
}

/** Returns how often the pattern is repeated for the remaining entries: never, if it has no item limits. */
function componentsRepeatCount(base: Children, pattern: Children, entriesCount: number): number {
  const remaining = entriesCount - componentsCapacity(base);
  const capacity = componentsCapacity(pattern);
  return remaining > 0 && capacity > 0 ? Math.ceil(remaining / capacity) : 0;
}

const componentsCapacity = (children: Children): number =>
  children.reduce((sum, { rules }) => sum + (Number(rules?.item_limit) || 0), 0);

const replacePositionWithOffset = (children: Children, offset: number): Children =>
  children.map((child, index) => ({ ...child, position: offset + index }));

/** Returns the children that are shown while the group's feed has no entries. */
export const getEmptyGroup = ({ ui_components = [] }: UIComponentRecord): Children =>
  ui_components.filter((child) => isEmptyState(child) || traitsOf(child).role === 'header');

export const shouldShowEmptyGroup = ({ ui_components = [] }: UIComponentRecord): boolean =>
  ui_components.some(isEmptyState);

export const isEmptyState = (child: UIComponentRecord): boolean => traitsOf(child).role === 'emptyState';
