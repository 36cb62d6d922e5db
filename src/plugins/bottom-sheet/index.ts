import { exportPlugin } from '../../core/plugins/registry';
import { Context, contextProvider } from './BottomSheetContext';
import { BOTTOM_SHEET_ACTION } from './listedPlugins';
import { ModalBottomSheetContent } from './ModalBottomSheetContent';

export default exportPlugin(
  'openModalBottomSheetCellAction',
  {
    actionName: 'Open Modal Bottom Sheet',
    contextProvider,
    context: Context,
    // with the module, so that its code is there before the first sheet
    ModalBottomSheetContent,
  },
  'general',
  BOTTOM_SHEET_ACTION,
);
