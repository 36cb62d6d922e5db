/*
 * Registers the cast action as a general plugin, under the identifier that its manifest also
 * declares.
 */
import { exportPlugin } from '../../core/plugins/registry';
import { Context, contextProvider } from './CastContext';
import { CAST_ACTION } from './identifier';

export default exportPlugin(
  'lumenoChromecastAction',
  { actionName: 'Cast action', contextProvider, context: Context },
  'general',
  CAST_ACTION,
);
