/*
 * Draws a focusable button and passes its focus state down to its content. PressArea tells whether
 * the button has the focus. That picks the button's own styles, and ButtonStateContext carries it
 * to the texts and icons inside, which read it for their styles.
 */
import { type ReactNode, useId } from 'react';
import type { ViewStyle } from 'react-native';
import type { FocusNeighbours } from '../../../core/focus/focusNode';
import { PressArea } from '../../../core/focus/PressArea';
import type { PipesEntry } from '../../../core/types/feed';
import { Logger } from '../../../core/utils/logger';
import { useAction } from '../useActions';
import { ButtonStateContext } from './ButtonStateContext';

const logger = new Logger('plugin', 'plugins/navigation-action');

interface FocusableViewProps extends FocusNeighbours {
  readonly item: PipesEntry;
  readonly pluginIdentifier?: string;
  /** Added to a generated id, because every cell has a button with this name. */
  readonly suffixId?: string;
  readonly preferredFocus?: boolean;
  readonly style?: ViewStyle;
  readonly focusedStyles?: ViewStyle;
  readonly normalStyles?: ViewStyle;
  readonly children?: ReactNode;
}

/** A button in a television's cell. A press runs an action plugin on the cell's entry. */
export function FocusableView({
  item,
  pluginIdentifier,
  suffixId = '',
  style,
  focusedStyles,
  normalStyles,
  children,
  preferredFocus,
  nextFocusLeft,
  nextFocusRight,
}: FocusableViewProps) {
  // Looked up during the render, because a hook cannot be called from the press handler.
  const action = useAction(pluginIdentifier);

  // A missing plugin is reported only when the button is pressed, and the button is drawn all the
  // same. A plugin without invokeAction ignores the press without a warning.
  const press = () => {
    if (action) action.invokeAction?.(item);
    else {
      logger.warning(
        `Cannot resolve action context for ${pluginIdentifier} - please make sure the plugin is installed and up to date`,
      );
    }
  };

  // The generated id keeps buttons with the same suffix apart, while the testID is the bare suffix
  // and can occur in many cells. The state's styles come last in the list, so they win over the
  // common style.
  return (
    <PressArea
      id={`${useId()}${suffixId}`}
      testID={suffixId}
      preferredFocus={preferredFocus}
      nextFocusLeft={nextFocusLeft}
      nextFocusRight={nextFocusRight}
      style={(isFocused) => [style, isFocused ? focusedStyles : normalStyles]}
      onPress={press}
    >
      {(isFocused) => (
        <ButtonStateContext value={isFocused ? 'focused' : 'default'}>{children}</ButtonStateContext>
      )}
    </PressArea>
  );
}
