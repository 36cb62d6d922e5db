/*
 * Exports the base theme as a plugin, with the fields that manifest.ts picks.
 */
import { exportPlugin } from '../../plugins/registry';
import { createTheme } from '../createTheme';
import { configurationFields } from './manifest';

export default exportPlugin(
  'Lumeno Base Theme',
  createTheme({ id: 'base-theme', props: configurationFields() }),
  'general',
  'default-theme',
);
