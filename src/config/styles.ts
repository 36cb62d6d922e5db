import type { StylesDocument } from '../core/types/configuration';

const colours = {
  loading_spinner_color: { color: '#ff686868', palette_color: 'color_4' },
  background_color: { color: '#ff000000', palette_color: 'color_6' },
};

/** The app-wide colours for each type of device. */
export const styles: StylesDocument = { smartphone: colours, tablet: colours };
