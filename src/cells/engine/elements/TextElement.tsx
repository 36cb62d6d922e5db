/*
 * Draws a cell's text, which is either given directly or provided by an action plugin for the
 * entry. TextElement sends a label object to ActionText, a text with state styles to ButtonText
 * and any other text straight to plainLabel. The first two also end in plainLabel, which
 * transforms the text and draws it.
 */
import { createElement, useContext } from 'react';
import type { TextProps, TextStyle } from 'react-native';
import type { PipesEntry } from '../../../core/types/feed';
import { isEmptyOrNil } from '../../../core/utils/empty';
import { Logger } from '../../../core/utils/logger';
import { Label } from '../../../host/views/Label';
import { labelNamed, textTransform } from '../cellUtils';
import type { CellState } from '../types';
import { useAction } from '../useActions';
import { useEntryAction } from '../useEntryAction';
import { ButtonStateContext } from './ButtonStateContext';

const labelLogger = new Logger('plugin', 'plugins/navigation-action|plugins/local-storage-favourites-action');

/** Names a text that an action plugin provides for the entry. `context` is the plugin's identifier. */
interface ActionLabel {
  readonly context?: string;
  readonly name?: string;
}

interface TextElementProps extends Omit<TextProps, 'style'> {
  readonly label?: string | ActionLabel | null;
  readonly entry?: PipesEntry;
  readonly transformText?: string;
  readonly style?: TextStyle;
  readonly state?: CellState;
  readonly focusedStyles?: TextStyle;
  readonly normalStyles?: TextStyle;
}

interface LabelProps extends Omit<TextElementProps, 'label'> {
  readonly label?: string | null;
}

/** A text that takes no room while it is empty. */
export function TextElement({ label, ...props }: TextElementProps) {
  // The null check is needed because typeof null is also 'object'. ActionText and ButtonText use
  // hooks, so they are created as elements; plainLabel has none and can be called directly.
  if (label !== null && typeof label === 'object') return createElement(ActionText, { label, ...props });
  if (props.focusedStyles || props.normalStyles) return createElement(ButtonText, { label, ...props });
  return plainLabel({ label, ...props });
}

/**
 * Resolves the label to a string first, so ButtonText handles it like a given text, with or
 * without state styles.
 */
const ActionText = ({ label, ...props }: TextElementProps & { label: ActionLabel }) => (
  <ButtonText {...props} label={useTextLabel({ label, entry: props.entry })} />
);

/** A text inside a button. Its style changes when the button gets the focus. */
function ButtonText({ style, focusedStyles, normalStyles, ...props }: LabelProps) {
  const buttonState = useContext(ButtonStateContext);
  // A state given as a prop wins over that of the surrounding button.
  const state = props.state ?? buttonState;
  // Every state other than 'focused' gets the normal styles, 'focused_selected' included. Outside
  // a button and without a state prop, neither set applies.
  const stateStyles = state && (state === 'focused' ? focusedStyles : normalStyles);
  return plainLabel({ ...props, style: { ...style, ...stateStyles } });
}

/**
 * Takes entry and state out of the props, so that they are not passed on to Label.
 */
function plainLabel({ label, entry: _entry, state: _state, transformText, ...props }: LabelProps) {
  if (isEmptyOrNil(label)) return null;
  return <Label {...props}>{textTransform(transformText, label)}</Label>;
}

/**
 * Looks up the plugin's text for the entry. Without a state for the entry, it logs a warning and
 * the label's name is shown as the text.
 */
function useTextLabel({ label, entry }: { label: ActionLabel; entry?: PipesEntry }): string {
  const { context, name = '' } = label;
  const { entryState } = useEntryAction(useAction(context), entry);

  if (!entryState) {
    labelLogger.warning({
      message: `Cannot resolve label for ${context} plugin - please upgrade to latest version`,
      data: { context },
    });
    return name;
  }
  return labelNamed(name, entryState.label);
}
