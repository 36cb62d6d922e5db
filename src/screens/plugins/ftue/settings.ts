import { parseDefaultStyles, populateConfigurationValues } from '../../../core/theme/configurationValues';
import type { Localizations } from '../../../core/types/configuration';
import { getLocalizations as pickLocalization } from '../../../core/utils/localization';
import { styleFields, textFields } from './manifest';

export const getStyles = populateConfigurationValues(styleFields);
export type FtueStyles = ReturnType<typeof getStyles>;

const defaultTexts = parseDefaultStyles(textFields);
export type FtueTexts = typeof defaultTexts;

/** The texts in the app's language, over the defaults. An empty text counts. */
export const getLocalizations = (localizations: Localizations | undefined): FtueTexts => ({
  ...defaultTexts,
  ...pickLocalization({ localizations }),
});
