/*
 * Describes the built-in television cells as configurations, without rendering anything. Each
 * exported function takes the app styles, reads its colours through getColor and returns one list
 * of elements per focusable state. The two card cells share televisionCell, which picks the
 * colours for a state and passes them to a function that lays out the content. The header cell
 * skips it and has no card.
 */
import type { StylesDocument } from '../../../core/types/configuration';
import { cellConfigurationOf, FOCUSABLE_STATES } from '../cellConfiguration';
import type { CellConfiguration, CellElement, ElementStyle } from '../types';
import { ACTIVE_COLOR, BACKGROUND_COLOR, FOCUSED_TEXT_COLOR, getColor, MAIN_TEXT_COLOR } from './getColor';

/**
 * The colours of a card in one state. A content function must take its colours from here, or they
 * will not follow the focus.
 */
interface Look {
  readonly card: string;
  readonly text: string;
  readonly picture: string;
}

/** A card with a picture, a title of up to two lines and a summary of one line. */
export const DefaultCellTV = (styles: StylesDocument) =>
  televisionCell(styles, { aspectRatio: 0.880733945 }, (look) => [
    {
      type: 'View',
      elements: [
        image(look, 1.7782608696),
        text('title', 2, {}, { ...titleStyle(look), paddingHorizontal: '6%', paddingTop: '6%' }),
        text(
          'summary',
          1,
          { paddingHorizontal: '6%', paddingTop: '3%' },
          { fontSize: 24, color: look.text, fontWeight: '400' },
        ),
      ],
    },
  ]);

/** A wide card with a picture and a title of one line. */
export const HeroCellTV = (styles: StylesDocument) =>
  televisionCell(styles, { aspectRatio: 2.4 }, (look) => [
    { type: 'View', elements: [image(look, 3.2)] },
    text('title', 1, {}, { ...titleStyle(look), paddingHorizontal: '6%', paddingTop: '3%' }),
  ]);

/** A group's title without a picture, aligned with the start of the group's row. */
export const HeaderCellTV = (styles: StylesDocument) => {
  const look = { fontSize: 40, lineHeight: 48, color: getColor(MAIN_TEXT_COLOR, styles), fontWeight: '700' };
  const box = { paddingVertical: 10, paddingHorizontal: 90 };
  // The state is ignored, so a header looks the same with and without the focus.
  return cellConfigurationOf(FOCUSABLE_STATES, () => [text('title', 1, box, look)]);
};

/**
 * Wraps the content in a rounded card and builds it once for each state. The colours are read
 * before that, so all states share the same two looks.
 */
function televisionCell(
  styles: StylesDocument,
  shape: ElementStyle,
  content: (look: Look) => readonly CellElement[],
): CellConfiguration {
  const picture = getColor(BACKGROUND_COLOR, styles);
  // Without the focus, the card and the area behind the picture have the same colour. With it,
  // only the card and the text change.
  const plain = { card: picture, text: getColor(MAIN_TEXT_COLOR, styles), picture };
  const highlighted = {
    card: getColor(ACTIVE_COLOR, styles),
    text: getColor(FOCUSED_TEXT_COLOR, styles),
    picture,
  };

  return cellConfigurationOf(FOCUSABLE_STATES, (state) => {
    const look = state === 'default' ? plain : highlighted;
    // Hiding the overflow cuts the picture's corners to the card's radius.
    const card = { flex: 1, backgroundColor: look.card, borderRadius: 4, overflow: 'hidden' };
    return [
      {
        type: 'View',
        style: { flex: 1, padding: 10, ...shape },
        elements: [{ type: 'View', style: card, elements: content(look) }],
      },
    ];
  });
}

const titleStyle = (look: Look): ElementStyle => ({
  fontSize: 26,
  lineHeight: 32,
  color: look.text,
  fontWeight: '700',
});

/**
 * The height follows from the width: in a cell 429 wide, the padding of 10 on both sides leaves
 * 409, and 409 / 1.7782608696 gives a height of 230.
 */
const image = (look: Look, aspectRatio: number): CellElement => ({
  type: 'Image',
  style: { aspectRatio, backgroundColor: look.picture },
  data: [{ func: 'image_src_from_media_item', args: ['thumbnail-small'], propName: 'uri' }],
});

const text = (
  field: string,
  numberOfLines: number,
  boxStyle: ElementStyle,
  style: ElementStyle,
): CellElement => ({
  type: 'View',
  style: boxStyle,
  elements: [
    {
      type: 'Text',
      style,
      data: [{ func: 'path', args: [field], propName: 'label' }],
      additionalProps: { numberOfLines },
    },
  ],
});
