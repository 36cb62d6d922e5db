/*
 * Describes the props of the sheet's content: the modal's own content props plus the three values
 * that openSheet supplies.
 */
import type { PipesEntry } from '../../core/types/feed';
import type { BottomSheetContentProps } from '../../menus/modal/ModalBottomSheet';
import type { ActionPlugin } from './listedPlugins';
import type { SheetConfiguration } from './parseConfiguration';

export interface SheetProps extends BottomSheetContentProps {
  readonly configuration: SheetConfiguration;
  readonly actionPlugins: readonly ActionPlugin[];
  readonly entry: PipesEntry;
}
