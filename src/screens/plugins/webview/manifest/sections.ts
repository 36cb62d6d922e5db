/*
 * Builds the manifest once, when the module loads, and gives out the fields of three sections. The
 * types in `contexts.ts` are derived from these getters.
 */
import { generateManifest } from '../../../../core/plugins/lookup';
import { manifestConfig, VERSION } from './manifestConfig';

const manifest = generateManifest({ manifestConfig, version: VERSION });

export const getGeneral = () => manifest.general.fields;
export const getStyles = () => manifest.styles.fields;
export const getLocalization = () => manifest.localizations.fields;
