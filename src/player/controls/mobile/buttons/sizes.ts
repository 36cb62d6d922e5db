/*
 * Holds the dimensions that the player's buttons share: a table for the touch area, a table for
 * the icon inside it, and a base style that centres the icon.
 */
import type { ImageStyle, ViewStyle } from 'react-native';
import { platformSelect } from '../../../../core/utils/platform';

const square = (side: number) => ({ width: side, height: side });

/** The touch area of a button, by button size. */
export const buttonSizes = {
  xs: {},
  small: square(40),
  smallMargins: {
    ...square(40),
    marginHorizontal: platformSelect({ ios: 18, default: 0 }),
    marginVertical: 20,
  },
  medium: square(40),
  mediumExtended: square(50),
  big: square(56),
  bigExtended: square(64),
} as const satisfies Readonly<Record<string, ViewStyle>>;
/**
 * The icon table is typed by these keys, so a new size must be added to both tables to compile.
 */
export type ButtonSize = keyof typeof buttonSizes;

/** The style of a button's icon, by button size. */
export const iconStyle: Readonly<Record<ButtonSize, ImageStyle>> = {
  xs: { ...square(40), padding: 12, margin: 5 },
  small: square(40),
  smallMargins: square(40),
  medium: square(40),
  mediumExtended: square(50),
  big: square(56),
  bigExtended: square(64),
};

export const buttonStyle = {
  backgroundColor: 'transparent',
  alignItems: 'center',
  justifyContent: 'center',
} as const satisfies ViewStyle;
