/*
 * Declares the settings of the vertical list: the common ones for entries, plus a vertical gutter.
 */
import { entriesManifest, verticalGutter } from '../common/manifestFields';

export const manifest = entriesManifest('list-lm', 'List (LM)', [verticalGutter]);
