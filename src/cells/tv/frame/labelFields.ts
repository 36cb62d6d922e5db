/*
 * Builds the settings group of one text label from a named look. A look combines neutral box
 * values, a data key, one colour for both focus states and the letters from `lettersOf`.
 * `labelGroup` spreads the caller's `initials` last, so they win over the look.
 */
import { manifestFieldGenerators } from '../../../core/manifest/manifestFieldGenerators';
import type { ManifestFieldGroup } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import { lettersOf, sides } from './fonts';

const CLEAR = 'rgba(0, 0, 0, 0)';
/**
 * Each look spreads these values first, so a later entry replaces one of them: the title's
 * `marginBottom: 5` wins over the 0 set here.
 */
const shared: Section = {
  textAlignment: 'left',
  textTransform: 'default',
  numberOfLines: 1,
  ...sides('margin', 0),
  ...sides('padding', 0),
  backgroundColor: CLEAR,
  focusedBackgroundColor: CLEAR,
  cornerRadius: 0,
};

/**
 * Focus does not change the text's colour unless `initials` brings another `fontColorFocused`.
 */
const inColor = (color: string): Section => ({ fontColor: color, fontColorFocused: color });

const looks = {
  title: {
    ...shared,
    dataKey: 'title',
    ...inColor('rgba(239, 239, 239, 1)'),
    ...lettersOf({ weight: 'bold', size: 24, lineHeight: 29, tvosSpacing: -0.4 }),
    marginBottom: 5,
  },
  summary: {
    ...shared,
    dataKey: 'summary',
    ...inColor('rgba(239, 239, 239, 0.65)'),
    ...lettersOf({ weight: 'plain', size: 22, lineHeight: 33, tvosSpacing: -0.4 }),
  },
} as const;

/** Settings of a text label. For "Text label 1", their keys begin with "text_label_1". */
export const labelGroup = (
  label: string,
  look: keyof typeof looks,
  isOn: boolean,
  initials: Section = {},
): ManifestFieldGroup =>
  manifestFieldGenerators.tvCellLabel({
    label,
    description: '',
    defaults: { enable: isOn, ...looks[look], ...initials },
    groupFolded: false,
  });
