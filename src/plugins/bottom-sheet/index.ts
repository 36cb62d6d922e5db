/*
 * Registers the action that opens the sheet, under the same identifier that the manifest uses.
 */
import { exportPlugin } from '../../core/plugins/registry';
import { Context, contextProvider } from './BottomSheetContext';
import { BOTTOM_SHEET_ACTION } from './listedPlugins';

export default exportPlugin(
  'openModalBottomSheetCellAction',
  { actionName: 'Open Modal Bottom Sheet', contextProvider, context: Context },
  'general',
  BOTTOM_SHEET_ACTION,
);
