/*
 * Lists the colours, sizes, fonts and pictures of the screen, with their defaults. The bar and
 * button groups work together: a switch such as `share_asset_switch` offers an upload field while
 * it is on, and the colour of the drawn icon while it is off. Components read the values by key,
 * and `shadow.ts` composes some keys from parts, so a renamed key must be changed there too.
 */
import {
  androidFont,
  colour,
  iosFont,
  number,
  offeredWhile,
  picture,
  toggle,
} from '../../../../core/manifest/fields';
import { fieldsGroup } from '../../../../core/manifest/fieldsGroup';

/**
 * The default background of both the bar and the dropdown menu, so a change here moves both.
 */
const NIGHT = 'rgba(31, 38, 58, 1)';
const WHITE = 'rgba(255, 255, 255, 1)';
/**
 * White at 15 percent opacity, for the bar's bottom border and the menu's divider.
 */
const FAINT = 'rgba(255, 255, 255, 0.15)';
/**
 * White at 65 percent opacity, which makes the address and its icon weaker than the fully white
 * title.
 */
const PALE = 'rgba(255, 255, 255, 0.65)';

/** A field for a picture that replaces a drawn icon. */
const asset = <const Key extends string>(key: Key, label: string, switchedBy?: string) =>
  picture(key, label, undefined, {
    placeholder: 'W 40 x H 40px',
    ...(switchedBy && offeredWhile({ [`styles/${switchedBy}`]: true })),
  });

/**
 * The counterpart of the rule in `asset`: `unless('share_asset_switch')` holds while
 * `styles/share_asset_switch` is false, and `asset` asks for true. So the picture and the colour
 * are not offered at the same time.
 */
const unless = (assetSwitch: string) => offeredWhile({ [`styles/${assetSwitch}`]: false });

/**
 * `shadow.ts` joins `navbar` or `menu` with an ending such as `_shadow_offset_radius`, so this
 * group and the menu group need the same endings. With the opacity and the elevation at zero, the
 * bar starts without a shadow. `back_button_asset` and `forward_button_asset` name no switch, so
 * they carry no rule.
 */
const navBar = fieldsGroup('Webview Navbar', '', [
  colour('navbar_background_color', 'navbar_background_color', NIGHT),
  number('navbar_border_bottom_width', 'Border Bottom Width', 0.5),
  colour('navbar_border_bottom_color', 'Border bottom color', FAINT),
  number('navbar_android_elevation', 'Android Elevation', 0),
  colour('navbar_shadow_color', 'iOS Shadow Color', 'rgba(255,255,255, 1)'),
  number('navbar_shadow_opacity', 'iOS Shadow Opacity', '0'),
  number('navbar_shadow_offset_width', 'iOS Shadow Offset Width', '0'),
  number('navbar_shadow_offset_height', 'iOS Shadow Offset Height', '0'),
  number('navbar_shadow_offset_radius', 'iOS Shadow Radius', '0'),
  toggle('more_asset_switch', 'Enable More Asset', false),
  asset('more_button_asset', 'More Button Asset', 'more_asset_switch'),
  toggle('share_asset_switch', 'Enable Share Asset', false),
  asset('share_button_asset', 'Share Button Asset', 'share_asset_switch'),
  toggle('refresh_asset_switch', 'Enable Refresh Asset', false),
  asset('refresh_button_asset', 'Refresh Button Asset', 'refresh_asset_switch'),
  toggle('close_asset_switch', 'Enable Close Asset', false),
  asset('close_button_asset', 'Close Button Asset', 'close_asset_switch'),
  asset('back_button_asset', 'Back Button Asset'),
  asset('forward_button_asset', 'Forward Button Asset'),
  toggle('back_and_forward_asset_switch', 'Enable Back and Forward Asset', false),
  asset('back_n_forwards_asset', 'Back Button Asset', 'back_and_forward_asset_switch'),
]);

/**
 * The first colour fills the loading stripe, and the second is for the text that stands in the bar
 * during loading.
 */
const loadingBar = fieldsGroup('Loading Bar', '', [
  colour('loading_progress_color', 'Loading Progress Color', 'rgba(4, 207, 153, 1)'),
  colour('loading_text_color', 'Loading text Color', WHITE),
]);

/**
 * These colours are for drawn icons, and each field gives way when its switch turns to an uploaded
 * picture. Back and forward share one switch but have two colours; the inactive one is the same
 * white at 25 percent opacity.
 */
const drawnButtons = fieldsGroup('Button Assets', '', [
  colour('close_button_color', 'Close Button Color', WHITE, unless('close_asset_switch')),
  colour('share_button_color', 'Share Button Color', WHITE, unless('share_asset_switch')),
  colour('more_button_color', 'More Button Color', WHITE, unless('more_asset_switch')),
  colour('refresh_button_color', 'Refresh Button Color', WHITE, unless('refresh_asset_switch')),
  colour(
    'back_n_forwards_active_color',
    'Back & Forwards Active Color',
    WHITE,
    unless('back_and_forward_asset_switch'),
  ),
  colour(
    'back_n_forwards_inactive_color',
    'Back & Forwards Inactive Color',
    'rgba(255, 255, 255, 0.25)',
    unless('back_and_forward_asset_switch'),
  ),
]);

/**
 * Each text has one font field for iOS and one for Android, and `PageInfo.tsx` picks between them
 * by platform.
 */
const pageTexts = fieldsGroup('Page Title & Url', '', [
  colour('page_title_text_color', 'Page Title Text Color', WHITE),
  iosFont('page_title_ios_font_family', 'Page Title iOS Font', 'SFProText-Bold'),
  androidFont('page_title_android_font_family', 'Page Title Android Font', 'Roboto-Bold'),
  colour('url_text_color', 'Url Text Color', PALE),
  iosFont('url_text_ios_font_family', 'Page Title iOS Font', 'SFProText-Bold'),
  androidFont('url_text_android_font_family', 'Page Title Android Font', 'Roboto-Bold'),
  colour('url_http_icon_color', 'Url Http Icon Color', PALE),
]);

/**
 * Unlike the bar, the menu starts with a shadow: elevation 4 on Android, and on iOS black at 0.3
 * opacity, moved down by 2 with a radius of 10.
 */
const menu = fieldsGroup('Dropdown Menu', '', [
  colour('menu_background_color', 'Background Color', NIGHT),
  number('menu_android_elevation', 'Android Elevation', 4),
  colour('menu_shadow_color', 'iOS Shadow Color', 'rgba(0, 0, 0, 1)'),
  number('menu_shadow_opacity', 'iOS Shadow Opacity', 0.3),
  number('menu_shadow_offset_width', 'iOS Shadow Offset Width', '0'),
  number('menu_shadow_offset_height', 'iOS Shadow Offset Height', 2),
  number('menu_shadow_offset_radius', 'iOS Shadow Radius', 10),
  colour('menu_divider_color', 'Divider color', FAINT),
  colour('menu_item_icon_color', 'Menu Item Icon Color', WHITE),
  colour('menu_item_text_color', 'Menu Item Text Color', WHITE),
]);

/**
 * The background colour stands outside the groups, as a plain row before them. `as const` keeps
 * the keys literal for the derived type of the styles.
 */
export const styles = [
  { key: 'background_color', type: 'color_picker_rgba', initial_value: 'rgba(244, 244, 244, 1)' },
  navBar,
  loadingBar,
  drawnButtons,
  pageTexts,
  menu,
] as const;
