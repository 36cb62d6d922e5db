import { cellLabelSettings } from '../../../core/manifest/cellLabelRows';
import type { Section } from '../../../core/types/configuration';
import type { CellElement, CellState, ElementStyle } from '../../engine/types';
import { mapSelfAlignment } from '../../power/frame/boxStyles';
import { ifElseFocused } from '../../power/frame/states';
import { entryText } from '../../power/frame/textElements';
import { letters, margins, paddings, radius, stateColor } from './elementStyles';

/** A label with its name. The settings use the name to say after which label the row of buttons comes. */
export type NamedElement = CellElement & { readonly name: string };

interface LabelOptions {
  /** Puts each label into a box that is at most this wide. The box takes its room even without a text. */
  readonly boxIn?: { readonly width: number };
  /** The alignment of a label whose configured alignment is unknown. */
  readonly otherAlignment?: string;
}

/** The labels that are switched on. */
export const textLabels = (
  settings: Section,
  state: CellState,
  names: readonly string[],
  options: LabelOptions = {},
): readonly NamedElement[] =>
  names
    .filter((name) => settings[`${name}_switch`] === true)
    .map((name) => ({ name, ...textLabel(settings, state, name, options) }));

function textLabel(
  settings: Section,
  state: CellState,
  name: string,
  { boxIn, otherAlignment }: LabelOptions,
): CellElement {
  const label = cellLabelSettings(settings, name);
  const box: ElementStyle = {
    alignSelf: mapSelfAlignment(label.text_alignment, otherAlignment),
    ...margins(settings, name),
    ...paddings(settings, name),
    backgroundColor: stateColor(settings, state, name, 'background'),
    borderRadius: radius(settings, name),
  };
  const text: ElementStyle = {
    color: ifElseFocused(state, label.font_color_focused, label.font_color),
    ...letters(settings, name),
  };

  if (!boxIn) return entryText(label, { ...box, ...text });
  const { marginLeft, marginRight } = box;
  const maxWidth = boxIn.width - (Number(marginLeft) || 0) - (Number(marginRight) || 0);
  return {
    type: 'View',
    style: { overflow: 'hidden', ...box, maxWidth },
    elements: [entryText(label, text)],
  };
}
