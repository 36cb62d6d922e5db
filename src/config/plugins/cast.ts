/*
 * Computes the flat settings and the texts of the cast button and its device sheet. The settings
 * are written per element with short keys such as `FontSize`, and `element` turns these into full
 * keys such as `titleFontSize`, while `letters` and `sides` supply the groups of values that
 * several elements share. Everything is evaluated while the module loads, so the `const` helpers
 * have to stand above `castSettings`; only `itemText`, a hoisted function, may follow it.
 */
import { upperFirst } from 'es-toolkit';
import type { Section } from '../../core/types/configuration';
import { family } from '../build';
import { colours } from '../look';
import { pictureAddress } from '../settings';

/** Puts an element's name before the keys of its settings, in camel case. */
const element = (name: string, settings: Section): Section =>
  Object.fromEntries(Object.entries(settings).map(([key, value]) => [`${name}${upperFirst(key)}`, value]));

/**
 * The text settings that the elements share. The capitalized parameters become keys through
 * shorthand properties, so renaming one renames the setting for every element that uses it. The
 * two weights are separate because the fonts differ by platform: `letters('Semibold', 'Medium',
 * 15, 20)` gives `SFProText-Semibold` and `Roboto-Medium`.
 */
const letters = (
  ios: string,
  android: string,
  FontSize: number,
  LineHeight: number,
  FontColor: string = colours.ink,
) => ({
  FontSize,
  LineHeight,
  FontColor,
  IOSFontFamily: `SFProText-${ios}`,
  AndroidFontFamily: `Roboto-${android}`,
  IOSLetterSpacing: -0.4,
  TextTransform: 'none',
});

/**
 * Equal left and right margins, still without the element's name: inside `element('title', …)`,
 * `sides(15)` ends up as `titleMarginLeft` and `titleMarginRight`, both 15.
 */
const sides = (value: number) => family(['MarginLeft', 'MarginRight'], value);

/** The styles of the cast button and of the sheet that lists the devices: dark texts on the theme's white. */
export const castSettings: Section = {
  ...element('layout', family(['PaddingTop', 'PaddingBottom'], 14)),
  ...element('title', { ...letters('Bold', 'Bold', 22, 28), NumberLines: 1, ...sides(15) }),
  ...element('summary', {
    ...letters('Medium', 'Medium', 14, 20, colours.softInk),
    NumberLines: 5,
    MarginTop: 10,
    MarginBottom: 5,
    ...sides(15),
  }),
  ...element('closeIcon', { ...family(['Width', 'Height'], 44), ...sides(5) }),
  closeIcon: pictureAddress('icons/blue/close.png'),
  ...element('item', {
    BackgroundColor: 'rgba(255, 255, 255, 0)',
    ...family(['MarginTop', 'MarginBottom'], 3),
    ...sides(10),
    ...family(['PaddingTop', 'PaddingBottom'], 2),
    ...family(['PaddingLeft', 'PaddingRight'], 5),
  }),
  ...itemText(),
  ...element('itemIcon', { ...family(['Width', 'Height'], 23), Color: colours.blue }),
  ...element('modalButton', {
    ...letters('Semibold', 'Medium', 15, 20, 'rgba(0, 0, 0, 1)'),
    BackgroundColor: 'rgba(216, 216, 216, 1)',
    CornerRadius: 5,
    MarginTop: 30,
    ...sides(15),
    ...family(['PaddingTop', 'PaddingBottom'], 13),
  }),
  flavor1Color: 'rgba(255, 255, 255, 1)',
  flavor2Color: 'rgba(72,119,255,1.00)',
  chromecast_app_id: '0A1B2C3D',
};

/**
 * These keys are written out in full, since they don't pass through `element`. The plugin's entry
 * hands them over as texts, apart from the settings, so they end up under `localizations`.
 */
export const castTexts = {
  connectTitle: 'Connect to a device',
  disconnectTitle: 'Connected to',
  disconnectButton: 'Disconnect',
  unavailableTitle: 'No devices found',
  unavailableSummary:
    'Please make sure your smart TV, streaming device and iPhone or iPad are all on the same Wi-Fi network. If you need help, please visit the support page.',
  getHelpButton: 'Get help',
  connectingPrefix: 'Connecting to',
  playingPrefix: 'Playing on',
  closeAlertTitle: 'TV playback will be stopped',
  closeAlertMessage: 'Close player?',
  closeAlertButtonCancel: 'Cancel',
  closeAlertButtonClose: 'Close',
};

/** The element's key for the text transform is `itemTextTransform`, without a second "Text". */
function itemText(): Section {
  // Takes the transform out before `element` adds its prefix, which would otherwise produce
  // `itemTextTextTransform`. The remaining keys become `itemTextFontSize` and so on, and the
  // transform goes back in under its irregular name.
  const { TextTransform, ...rest } = letters('Semibold', 'Medium', 15, 20);
  return { ...element('itemText', { ...rest, MarginLeft: 10 }), itemTextTransform: TextTransform };
}
