/*
 * Draws a focusable icon button in one of two sizes. PressArea hands its focus state to the style
 * function and to the child function, so the colours and the picture change together when focus
 * moves. The remaining focus and press props go through to PressArea unchanged.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import type { FocusNode } from '../../../core/focus/focusNode';
import { PressArea, type PressAreaProps } from '../../../core/focus/PressArea';
import { Picture } from '../../../host/views/Picture';
import { darkIcons, type IconName, icons } from './look/icons';
import type { ControlStyles } from './look/parsedStyles';

/**
 * The fixed corner radius of 40 is at least half of either side, 30 or 40, so both sizes come out
 * round.
 */
const BUTTON = { small: 60, big: 80 } as const;
const ICON = { small: 34, big: 40 } as const;

interface ButtonProps extends Omit<PressAreaProps, 'children' | 'style' | 'testID'> {
  readonly ref?: Ref<FocusNode>;
  readonly size: keyof typeof BUTTON;
  readonly icon: IconName;
  readonly id: string;
  readonly styles: ControlStyles;
}

/** A round button of the controls. */
export function Button({ size, icon, styles: look, ...focus }: ButtonProps) {
  // The close styles come last in the list and override the general ones. Their default background
  // stays dark under focus, so the light icon is kept.
  const isClose = icon === 'close';
  const box = { width: BUTTON[size], height: BUTTON[size] };
  const picture = { width: ICON[size], height: ICON[size] };
  return (
    <PressArea
      {...focus}
      testID={focus.id}
      style={(isFocused) => [
        styles.button,
        box,
        isFocused ? look.buttonFocused : look.button,
        isClose && (isFocused ? look.closeButtonFocused : look.closeButton),
      ]}
    >
      {(isFocused) => (
        <Picture uri={(isFocused && !isClose ? darkIcons : icons)[icon]} fadeDuration={0} style={picture} />
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: 20, borderRadius: 40, alignItems: 'center', justifyContent: 'center' },
});
