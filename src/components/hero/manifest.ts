/*
 * Builds the manifest that the hero's style is read with.
 */
import { entriesManifest } from '../common/manifestFields';

export const manifest = entriesManifest('hero-lm', 'Hero (LM)', []);
