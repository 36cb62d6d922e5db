/** The app's colours and fonts. Some settings need a colour of the form #aarrggbb, with the alpha first. */
export const colours = {
  paper: 'rgba(255, 246, 232, 1)',
  card: 'rgba(255, 255, 255, 1)',
  ink: 'rgba(13, 26, 53, 1)',
  softInk: 'rgba(13, 26, 53, 0.62)',
  blue: 'rgba(71, 119, 255, 1)',
  blueAlphaFirst: '#ff4777ff',
  coral: 'rgba(255, 94, 98, 1)',
  sun: 'rgba(255, 196, 61, 1)',
  mint: 'rgba(45, 190, 150, 1)',
  shade: 'rgba(96, 62, 20, 1)',
  clear: 'rgba(255, 255, 255, 0)',
} as const;

export const fonts = { title: 'Comfortaa-Bold', text: 'Nunito-Bold' } as const;
