import { MOBILE_CELL_LABEL_FIELDS } from './cellLabelRows';
import { fieldsGroup } from './fieldsGroup';
import { type Defaults, generateFieldsFromDefaults, type ManifestFieldRow } from './generateFields';
import type { ManifestFieldGroup } from './types';

/** Creates a function that makes a group of fields from `rows`, with a label and initial values. */
export const groupOf =
  (rows: readonly ManifestFieldRow[]) =>
  (label: string, tooltip: string, defaults: Defaults, folded?: boolean): ManifestFieldGroup =>
    fieldsGroup(label, tooltip, generateFieldsFromDefaults(label, defaults, rows), folded);

export const mobileCellLabel = groupOf(MOBILE_CELL_LABEL_FIELDS);
