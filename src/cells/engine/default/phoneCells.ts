import { Dimensions } from 'react-native';
import { cellConfigurationOf, FOCUSABLE_STATES } from '../cellConfiguration';
import type { CellConfiguration, CellElement, CellState, ElementStyle } from '../types';

/** A picture with the title beside it. In a narrow cell, the title moves below the picture. */
export const DefaultCell = () =>
  phoneCell({ margin: 12, flexDirection: 'row', flexWrap: 'wrap' }, [
    image({ borderRadius: 3, width: 169, height: 97 }),
    title({ flex: 1, flexBasis: 80 }, { fontSize: 16, padding: 6 }),
  ]);

/** A picture with the title below it. */
export const GridCell = () =>
  phoneCell({ margin: 12, maxWidth: 169 }, [
    image({ borderRadius: 3, width: 169, height: 80 }),
    title(undefined, { fontSize: 16, padding: 3 }),
  ]);

/** A picture as wide as the window, with the title on top of it. */
export const HeroCell = () =>
  phoneCell({ padding: 12, maxWidth: Dimensions.get('window').width }, [
    image({ borderRadius: 3, aspectRatio: 16 / 9 }),
    title(
      { position: 'absolute', top: 0, left: 12, right: 12, margin: 12 },
      { fontSize: 18, color: '#fff', padding: 8, backgroundColor: 'rgba(127,127,127,0.4)' },
    ),
  ]);

/** A group's title without a picture, aligned with the start of the group's row. */
export const HeaderCell = () =>
  phoneCell({ marginVertical: 12, marginHorizontal: 16 }, [title(undefined, { fontSize: 20 })]);

/** The cell fills the width of its container, up to the `maxWidth` of its style. */
const phoneCell = (style: ElementStyle, elements: readonly CellElement[]): CellConfiguration =>
  cellConfigurationOf(FOCUSABLE_STATES, (state) => [
    { type: 'View', style: { alignSelf: 'stretch', ...style, ...background(state) }, elements },
  ]);

const background = (state: CellState): ElementStyle =>
  state === 'default'
    ? { backgroundColor: 'transparent', opacity: 1 }
    : { backgroundColor: '#CCC', opacity: 0.6 };

const image = (style: ElementStyle): CellElement => ({
  type: 'Image',
  style: { maxWidth: '100%', ...style },
  data: [{ func: 'image_src_from_media_item', args: ['thumbnail-small'], propName: 'uri' }],
});

const title = (style: ElementStyle | undefined, textStyle: ElementStyle): CellElement => ({
  type: 'View',
  style,
  elements: [
    {
      type: 'Text',
      style: { fontFamily: 'HelveticaNeue-Light', color: '#000', ...textStyle },
      data: [{ func: 'path', args: ['title'], propName: 'label' }],
      additionalProps: { numberOfLines: 2, ellipsizeMode: 'tail' },
    },
  ],
});
