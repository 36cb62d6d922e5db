/*
 * Supplies the initial settings for the row of action buttons: one group for the row and one for
 * each of its two buttons. Everything starts switched off, and TvActionButtons draws a row only
 * when the row and at least one button are enabled. Label names passed in become positions, which
 * insertButtonsBetweenLabels later compares with the names of the labels.
 */
import { manifestFieldGenerators } from '../../../core/manifest/manifestFieldGenerators';
import type { ManifestFieldGroup } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import { lettersOf, sides } from './fonts';

const CLEAR = 'rgba(0, 0, 0, 0)';

/**
 * Shared by both buttons, while the action and the icon's switch are added for each. The width of
 * 240 and the icon size of 40 equal the fallbacks in the code that draws the buttons, so change
 * them together.
 */
const button: Section = {
  buttonEnabled: false,
  displayMode: 'dynamic',
  fixedAndFixedCenterWidth: 240,
  backgroundColor: 'rgba(68 ,68, 68, 0.75)',
  focusedBackgroundColor: 'rgba(239, 239, 239, 1)',
  backgroundBorderColor: CLEAR,
  focusedBackgroundBorderColor: CLEAR,
  backgroundBorderThickness: 0,
  backgroundCornerRadius: 40,
  backgroundPaddingTop: 17,
  backgroundPaddingRight: 40,
  backgroundPaddingBottom: 17,
  backgroundPaddingLeft: 22,
  assetAlignment: 'left',
  assetHeight: 40,
  assetWidth: 40,
  assetMarginTop: 0,
  assetMarginRight: 10,
  assetMarginBottom: 0,
  assetMarginLeft: 0,
};

/**
 * Only the first label of the first button starts switched on. The spacing of -0.2 applies to
 * tvOS, and lettersOf sets 0 elsewhere.
 */
const buttonText = (isOn: boolean): Section => ({
  enable: isOn,
  fontColor: 'rgba(239, 239, 239, 1)',
  focusedFontColor: 'rgba(17, 17, 17, 1)',
  ...lettersOf({ weight: 'button', size: 24, lineHeight: 40, tvosSpacing: -0.2 }),
  textAlignment: 'left',
  textTransform: 'default',
  numberOfLines: 1,
  ...sides('margin', 0),
});

/** Settings of the row of action buttons. The row is above the labels or after one of them. */
export const buttonGroups = (labels: readonly string[]): readonly ManifestFieldGroup[] => [
  manifestFieldGenerators.tvActionButtonsContainer({
    label: 'TV Buttons Container',
    description: 'Description for TV Buttons container',
    defaults: {
      buttonsEnabled: false,
      independentStyles: false,
      position: ['on_top', ...labels],
      align: 'left',
      ...sides('margin', 0),
      horizontalGutter: 15,
    },
  }),
  ...['navigation_action', 'local_storage_favourites_action'].map((assignAction, index) => {
    // Until independent styles are on, the second button is drawn with the look of the first, so
    // its own initial look has no effect before that.
    const isFirstButton = index === 0;
    return manifestFieldGenerators.tvActionButton({
      label: `TV Buttons Button ${index + 1}`,
      description: `Description for TV Button ${index + 1}`,
      defaults: { ...button, assignAction, assetEnabled: isFirstButton },
      label1Defaults: buttonText(isFirstButton),
      label2Defaults: buttonText(false),
      isFirstButton,
    });
  }),
];
