import { parseDefaultStyles, populateConfigurationValues } from '../../../core/theme/configurationValues';
import type { Localizations } from '../../../core/types/configuration';
import { getLocalizations as pickLocalization } from '../../../core/utils/localization';
import { isTV } from '../../../core/utils/platform';
import { styleFields, textFields } from './manifest';

/** From the sofa the steps' buttons are twice as large where a layout sets no size. */
const televisionFields = styleFields.map((field) =>
  /_(height|font_size)$/.test(field.key) && 'initial_value' in field
    ? { ...field, initial_value: 2 * Number(field.initial_value) }
    : field,
) as unknown as typeof styleFields;

export const getStyles = populateConfigurationValues(isTV() ? televisionFields : styleFields);
export type FtueStyles = ReturnType<typeof getStyles>;

const defaultTexts = parseDefaultStyles(textFields);
export type FtueTexts = typeof defaultTexts;

/** The texts in the app's language, over the defaults. An empty text counts. */
export const getLocalizations = (localizations: Localizations | undefined): FtueTexts => ({
  ...defaultTexts,
  ...pickLocalization({ localizations }),
});
