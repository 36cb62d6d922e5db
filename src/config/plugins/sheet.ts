/*
 * Computes the look of the action sheet as nested groups. The inner `prefixed` calls run first and
 * name the title, the summary and the item's label; the outer call then puts the sheet's name
 * before all keys, including `close_asset`, which belongs to no inner group.
 */
import type { Section } from '../../core/types/configuration';
import { family, prefixed } from '../build';
import { colours, fonts } from '../look';
import { pictureAddress } from '../settings';

/**
 * Without an element's name, since each inner `prefixed` adds it. That is why one list serves all
 * three texts.
 */
const fontKeys = ['family_ios_font_selector', 'family_android_font_selector'];

/** The styles of the action sheet: dark texts and icons on the theme's white. */
export const sheetSettings: Section = prefixed('modal_bottom_sheet', {
  close_asset: pictureAddress('icons/blue/close.png'),
  item_icon_flavour: 'flavour_2',
  ...prefixed('title', { font_color: colours.ink, ...family(fontKeys, fonts.title) }),
  ...prefixed('summary', { font_color: colours.softInk, ...family(fontKeys, fonts.text) }),
  ...prefixed('item_label', {
    font_color: colours.ink,
    focus_font_color: colours.blue,
    ...family(fontKeys, fonts.title),
  }),
});
