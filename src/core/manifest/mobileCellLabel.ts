import { MOBILE_CELL_LABEL_FIELDS } from './cellLabelRows';
import { fieldsGroup } from './fieldsGroup';
import { type Defaults, generateFieldsFromDefaults, type ManifestFieldRow } from './generateFields';
import type { ManifestFieldGroup } from './types';

/** Makes the generator of a family: its fields under a label, with the initial values that it is given. */
export const groupOf =
  (rows: readonly ManifestFieldRow[]) =>
  (label: string, tooltip: string, defaults: Defaults, folded?: boolean): ManifestFieldGroup =>
    fieldsGroup(label, tooltip, generateFieldsFromDefaults(label, defaults, rows), folded);

export const mobileCellLabel = groupOf(MOBILE_CELL_LABEL_FIELDS);
