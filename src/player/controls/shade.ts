/** A gradient that darkens the picture behind the controls, most at the top and bottom. */
export const SHADE = [
  { offset: 0, opacity: 0.8 },
  { offset: 0.2, opacity: 0.5 },
  { offset: 0.6, opacity: 0.5 },
  { offset: 1, opacity: 0.8 },
] as const;
