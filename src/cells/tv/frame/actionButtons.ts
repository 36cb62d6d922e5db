import { compact } from 'es-toolkit';
import type { Section } from '../../../core/types/configuration';
import type { CellDataMapping, CellElement, CellState } from '../../engine/types';
import { mapSelfAlignment } from '../../power/frame/boxStyles';
import { letters, margins, paddings, radius } from './elementStyles';
import type { NamedElement } from './textLabel';

const ROW = 'tv_buttons_container';
const SLOTS = ['tv_buttons_button_1', 'tv_buttons_button_2'];
const FIRST = 'tv_buttons_button_1';

/** The row of buttons that run action plugins on the cell's entry. */
export function TvActionButtons(settings: Section, state: CellState): CellElement | undefined {
  const slots = SLOTS.filter((slot) => settings[`${slot}_button_enabled`]);
  if (!settings[`${ROW}_buttons_enabled`] || slots.length === 0) return undefined;

  return {
    type: 'FocusableContainerView',
    style: {
      flexDirection: 'row',
      justifyContent: mapSelfAlignment(settings[`${ROW}_align`], 'flex-start'),
      columnGap: settings[`${ROW}_horizontal_gutter`],
      ...margins(settings, ROW),
    },
    additionalProps: { state },
    elements: slots.map((slot, index) => button(settings, slot, index === 0)),
  };
}

/**
 * Inserts the row of buttons above the labels, after the label that the settings name, or after all labels.
 */
export function insertButtonsBetweenLabels(
  settings: Section,
  row: CellElement | undefined,
  labels: readonly NamedElement[],
): readonly CellElement[] {
  if (!row) return labels;
  const position = settings[`${ROW}_position`];
  const named = labels.findIndex(({ name }) => name === position);
  const index = position === 'on_top' ? 0 : named + 1 || labels.length;
  return [...labels.slice(0, index), row, ...labels.slice(index)];
}

/** The label group for the row of buttons: the first, the group of the named label, or the last. */
export function groupWithButtons<Group extends { readonly labels: readonly NamedElement[] }>(
  settings: Section,
  groups: readonly Group[],
): Group | undefined {
  const position = settings[`${ROW}_position`];
  if (position === 'on_top') return groups[0];
  return groups.find(({ labels }) => labels.some(({ name }) => name === position)) ?? groups.at(-1);
}

/** Every button has its own action, but looks like the first button unless independent styles are on. */
function button(settings: Section, slot: string, preferredFocus: boolean): CellElement {
  const look = settings[`${ROW}_independent_styles`] ? slot : FIRST;
  const of = (suffix: string) => settings[`${look}_${suffix}`];
  const pluginIdentifier = settings[`${slot}_assign_action`];
  const mode = of('display_mode');

  const icon = of('asset_enabled') === true && actionIcon(settings, `${look}_asset`, pluginIdentifier);
  const texts: CellElement = {
    type: 'View',
    style: { flexShrink: 1 }, // in a narrow button, the texts wrap or are cut off
    elements: compact(
      ['label_1', 'label_2'].map(
        (name) =>
          of(`${name}_toggle`) === true && actionLabel(settings, `${look}_${name}`, name, pluginIdentifier),
      ),
    ),
  };
  const isIconLast = String(of('asset_alignment')).toLowerCase() === 'right';

  return {
    type: 'FocusableView',
    style: {
      flexDirection: 'row',
      alignItems: 'center',
      flexShrink: 1, // all buttons together must fit into the cell
      borderWidth: of('background_border_thickness'),
      borderRadius: radius(settings, `${look}_background`),
      ...paddings(settings, `${look}_background`),
      // a `width` would widen the row of buttons, and with it the cell
      ...(/^fixed(_center)?$/.test(String(mode)) && { flexBasis: of('fixed_and_fixed_center_width') || 240 }),
      ...(mode === 'fixed_center' && { justifyContent: 'center' }),
    },
    data: [{ ...ENTRY, propName: 'item' }],
    additionalProps: {
      suffixId: slot,
      pluginIdentifier,
      preferredFocus,
      focusedStyles: {
        backgroundColor: of('focused_background_color'),
        borderColor: of('focused_background_border_color'),
      },
      normalStyles: {
        backgroundColor: of('background_color'),
        borderColor: of('background_border_color'),
      },
    },
    elements: compact(isIconLast ? [texts, SPACER, icon] : [icon, texts]),
  };
}

const ENTRY: CellDataMapping = { func: 'path', args: [], propName: 'entry' };
const SPACER: CellElement = { type: 'View', style: { flex: 1 } };

const actionIcon = (settings: Section, element: string, context: unknown): CellElement => ({
  type: 'Image',
  style: {
    width: settings[`${element}_width`] || 40,
    height: settings[`${element}_height`] || 40,
    ...margins(settings, element),
  },
  data: [ENTRY],
  additionalProps: { resizeMode: 'cover', source: { context } },
});

const actionLabel = (settings: Section, element: string, name: string, context: unknown): CellElement => ({
  type: 'Text',
  style: {
    textAlign: settings[`${element}_text_alignment`],
    ...margins(settings, element),
    ...letters(settings, element),
  },
  data: [ENTRY],
  additionalProps: {
    label: { context, name },
    numberOfLines: settings[`${element}_number_of_lines`],
    transformText: settings[`${element}_text_transform`],
    focusedStyles: { color: settings[`${element}_focused_font_color`] },
    normalStyles: { color: settings[`${element}_font_color`] },
  },
});
