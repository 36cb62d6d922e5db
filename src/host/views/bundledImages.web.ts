import { svgImage } from './svgImage';

const INK = '#4777ff';

const menu = `<path d="M9 15h20M9 22h20M9 29h20"/>`;
const back = `<path d="M22 14l-8 8 8 8"/>`;
const logo = `<circle cx="19" cy="22" r="11"/><path d="M16 17l7 5-7 5z"/>`;

const DRAWINGS: Readonly<Record<string, string>> = {
  navbar_menu_btn_ui_builder: menu,
  top_bar_drawer_toggle: menu,
  navbar_back_btn_ui_builder: back,
  feed_rn_back_button: back,
  navbar_logo: logo,
  top_bar_ic_launcher: logo,
};

/** Returns an SVG that replaces an image of the native app, because browsers do not have those images. */
export const bundledImage = (name: string): string =>
  svgImage(
    '0 0 38 44',
    `<g fill="none" stroke="${INK}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${DRAWINGS[name] ?? ''}</g>`,
  );
