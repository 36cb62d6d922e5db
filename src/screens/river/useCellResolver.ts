import type { UIComponentRecord } from '../../core/types/configuration';
import type { UIComponentProps } from './types';

/** The component's cell renderer. */
export function useCellResolver(_: { component: UIComponentRecord }): UIComponentProps['CellRenderer'] {
  return Nothing;
}

const Nothing = () => null;
