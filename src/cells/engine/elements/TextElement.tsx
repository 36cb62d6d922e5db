import { useContext } from 'react';
import type { TextProps, TextStyle } from 'react-native';
import type { PipesEntry } from '../../../core/types/feed';
import { isEmptyOrNil } from '../../../core/utils/empty';
import { Logger } from '../../../core/utils/logger';
import { PlainText } from '../../../host/PlainText';
import { textTransform } from '../cellUtils';
import type { CellState } from '../types';
import { useActionState } from '../useActionState';
import { useAction } from '../useActions';
import { ButtonStateContext } from './ButtonStateContext';

const labelLogger = new Logger('plugin', 'plugins/navigation-action|plugins/local-storage-favourites-action');

/** A text that an action plugin gives for the entry. */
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

/** A text that takes no room while it is empty. */
export function TextElement({ label, ...props }: TextElementProps) {
  if (label !== null && typeof label === 'object') return <ActionText label={label} {...props} />;
  return <Label label={label} {...props} />;
}

function ActionText({ label, ...props }: TextElementProps & { label: ActionLabel }) {
  return <Label label={useTextLabel({ label, entry: props.entry })} {...props} />;
}

function Label({
  label,
  entry: _entry,
  transformText,
  style,
  state,
  focusedStyles,
  normalStyles,
  ...props
}: TextElementProps & { label?: string | null }) {
  const buttonState = useContext(ButtonStateContext);
  const shownState = state ?? buttonState;
  if (isEmptyOrNil(label)) return null;
  const stateStyles = shownState && (shownState === 'focused' ? focusedStyles : normalStyles);
  return (
    <PlainText {...props} style={stateStyles ? [style, stateStyles] : style}>
      {textTransform(transformText, label)}
    </PlainText>
  );
}

function useTextLabel({ label, entry }: { label: ActionLabel; entry?: PipesEntry }): string {
  const { context, name = '' } = label;
  const { entryState } = useActionState(useAction(context), entry);

  if (!entryState) {
    labelLogger.warning({
      message: `Cannot resolve label for ${context} plugin - please upgrade to latest version`,
      data: { context },
    });
    return name;
  }
  return labelNamed(name, entryState.label);
}

function labelNamed(name: string, label: unknown): string {
  if (typeof label === 'string') return label;
  return (label as Readonly<Record<string, string>> | undefined)?.[name] ?? '';
}
