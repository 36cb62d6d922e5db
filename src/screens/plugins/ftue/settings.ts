import { parseDefaultStyles, populateConfigurationValues } from '../../../core/theme/configurationValues';
import type { Localizations } from '../../../core/types/configuration';
import { getLocalizations as pickLocalization } from '../../../core/utils/localization';
import { isTV } from '../../../core/utils/platform';
import { styleFields, textFields } from './manifest';

/** On televisions the default sizes are doubled, because viewers sit farther away. */
const televisionFields = styleFields.map((field) =>
  /_(height|font_size)$/.test(field.key) && 'initial_value' in field
    ? { ...field, initial_value: 2 * Number(field.initial_value) }
    : field,
) as unknown as typeof styleFields;

export const getStyles = populateConfigurationValues(isTV() ? televisionFields : styleFields);
export type FtueStyles = ReturnType<typeof getStyles>;

const defaultTexts = parseDefaultStyles(textFields);
export type FtueTexts = typeof defaultTexts;

/** Returns the texts in the app's language. A missing text gets its default; an empty text stays empty. */
export const getLocalizations = (localizations: Localizations | undefined): FtueTexts => ({
  ...defaultTexts,
  ...pickLocalization({ localizations }),
});
