// Runs in Chromium: draws the native views with CSS, whose flexbox layout works like React Native's.
import type { Model } from './models';
import type { NativeView, ViewProps } from './views';

/**
 * Serves both for places in the window and for the scroll positions of lists.
 */
export type Point = readonly [x: number, y: number];

interface Scene extends Pick<Model, 'insets' | 'isRTL'> {
  readonly views: readonly NativeView[];
  /** The scroll positions of lists, by the lists' tags. */
  readonly scrolled: Readonly<Record<number, Point>>;
}

export type Frame = ReturnType<typeof measure>;

interface Surroundings extends Pick<Scene, 'insets'> {
  /**
   * False as soon as one ancestor keeps touches from its children. drawView passes it down the
   * tree.
   */
  readonly isTouchable: boolean;
}

/** The fill or outline of an SVG shape: a colour, a gradient, or the text colour (`currentColor`). */
interface Paint {
  /**
   * Chooses in paintOf: 0 is the colour in `payload`, 1 the gradient named by `brushRef`, and
   * other numbers mean the text colour.
   */
  readonly type: number;
  readonly payload?: number;
  readonly brushRef?: string;
}

/**
 * Shapes must be created in this namespace, or the browser treats them as unknown HTML elements
 * and draws nothing.
 */
const SVG = 'http://www.w3.org/2000/svg';

const BASE_STYLE = `
  body { margin: 0; font: 14px sans-serif }
  .view {
    position: relative; isolation: isolate; box-sizing: border-box;
    display: flex; flex-direction: column; flex-shrink: 0; align-content: flex-start;
    min-width: 0; min-height: 0; border: 0 solid black; outline: 0 solid;
  }
  .text { display: block; max-width: 100%; white-space: pre-wrap; overflow-wrap: break-word; color: black }
  .LumenoDefaultPlayerView, .RNCWebView { background: repeating-linear-gradient(45deg, #223 0 10px, #334 0 20px) }
`;

/** These properties are set first, so that a property of a single side overrides them. */
const SHORTHANDS = [
  'flex',
  'inset',
  'margin',
  'marginVertical',
  'marginHorizontal',
  'padding',
  'paddingVertical',
  'paddingHorizontal',
  'borderRadius',
  'borderWidth',
  'borderColor',
];

/**
 * The CSS names of React Native's properties. Devices swap left and right for Arabic, so `left` stands for
 * the side where lines start.
 */
const CSS_NAMES: Readonly<Record<string, string>> = {
  left: 'insetInlineStart',
  right: 'insetInlineEnd',
  start: 'insetInlineStart',
  end: 'insetInlineEnd',
  marginLeft: 'marginInlineStart',
  marginRight: 'marginInlineEnd',
  marginStart: 'marginInlineStart',
  marginEnd: 'marginInlineEnd',
  marginVertical: 'marginBlock',
  marginHorizontal: 'marginInline',
  paddingLeft: 'paddingInlineStart',
  paddingRight: 'paddingInlineEnd',
  paddingStart: 'paddingInlineStart',
  paddingEnd: 'paddingInlineEnd',
  paddingVertical: 'paddingBlock',
  paddingHorizontal: 'paddingInline',
  borderLeftWidth: 'borderInlineStartWidth',
  borderRightWidth: 'borderInlineEndWidth',
  borderLeftColor: 'borderInlineStartColor',
  borderRightColor: 'borderInlineEndColor',
  borderTopLeftRadius: 'borderStartStartRadius',
  borderTopRightRadius: 'borderStartEndRadius',
  borderBottomLeftRadius: 'borderEndStartRadius',
  borderBottomRightRadius: 'borderEndEndRadius',
};

/**
 * CSS takes these numbers without a unit. cssValue adds "px" to the others, so a width of 12
 * becomes "12px" while an opacity of 0.5 stays as it is.
 */
const PLAIN_NUMBERS = ['opacity', 'zIndex', 'flexGrow', 'flexShrink', 'aspectRatio', 'fontWeight'];

const TEXT_SIDES: Readonly<Record<string, string>> = { left: 'start', right: 'end' };

const IMAGE_SIZES: Readonly<Record<string, string>> = {
  contain: 'contain',
  stretch: '100% 100%',
  center: 'auto',
};

/** The SVG words that react-native-svg passes as numbers. */
const SVG_WORDS: Readonly<Record<string, readonly string[]>> = {
  fillRule: ['evenodd', 'nonzero'],
  strokeLinecap: ['butt', 'round', 'square'],
  strokeLinejoin: ['miter', 'round', 'bevel'],
  gradientUnits: ['objectBoundingBox', 'userSpaceOnUse'],
};

/** Draws all views, and returns the position and size of each view with its tag. */
export function draw({ views, insets, scrolled, isRTL }: Scene): [number, Frame][] {
  const screen = element('div', { className: 'view' });
  const direction = isRTL ? 'rtl' : 'ltr';
  Object.assign(screen.style, { width: '100vw', height: '100vh', overflow: 'hidden', direction });
  // Each drawing starts from an empty page. This also loses the scroll positions, which is why
  // they are set again below.
  document.body.replaceChildren(element('style', { textContent: BASE_STYLE }), screen);
  for (const view of views) drawView(view, screen, { insets, isTouchable: true });
  for (const [tag, [x, y]] of Object.entries(scrolled)) {
    // In right-to-left layouts the browser counts from 0 downwards, so a position of 50 is set as
    // -50. Lists that are no longer drawn are skipped.
    document.querySelector(`[data-tag="${tag}"]`)?.scrollTo(isRTL ? -x : x, y);
  }
  // Measured after the scrolling, so that `pageX` and `pageY` include it. The screen's own box has
  // no tag and is left out.
  return [...document.querySelectorAll<HTMLElement>('[data-tag]')].map((box) => [tagOf(box), measure(box)]);
}

/** Returns the tag of the view that a finger would touch at a point. */
export const viewAt = ([x, y]: Point): number =>
  tagOf(document.elementFromPoint(x, y)?.closest<HTMLElement>('[data-tag]'));

/**
 * Without a box this is NaN, which is no view's tag, so a lookup with it finds nothing.
 */
const tagOf = (box: HTMLElement | null | undefined) => Number(box?.dataset.tag);

const element = <Name extends keyof HTMLElementTagNameMap>(name: Name, properties: object) =>
  Object.assign(document.createElement(name), properties);

/**
 * `x`, `y`, `width` and `height` come from the layout and ignore transforms, with `x` and `y`
 * counted from the nearest positioned ancestor. `pageX` and `pageY` count from the window's corner
 * and include transforms and scrolling.
 */
function measure(box: HTMLElement) {
  const { left, top, right, bottom } = box.getBoundingClientRect();
  const isInSight =
    right > 0 && bottom > 0 && left < innerWidth && top < innerHeight && right > left && bottom > top;
  // A view from -100 to 200 in a window 390 wide has its middle at (0 + 200) / 2 = 100, not at 50.
  return {
    x: box.offsetLeft,
    y: box.offsetTop,
    width: box.offsetWidth,
    height: box.offsetHeight,
    pageX: left,
    pageY: top,
    /** The middle of the view's visible part. */
    middle: [
      (Math.max(left, 0) + Math.min(right, innerWidth)) / 2,
      (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2,
    ] as Point,
    scrollX: Math.abs(box.scrollLeft), // `scrollLeft` is negative in right-to-left layouts
    scrollY: box.scrollTop,
    contentWidth: box.scrollWidth,
    contentHeight: box.scrollHeight,
    isShown: isInSight && box.checkVisibility({ opacityProperty: true }),
  };
}

function drawView(
  { tag, type, props, children }: NativeView,
  parent: HTMLElement,
  around: Surroundings,
): void {
  if (type === 'RCTRawText') {
    // Raw text gets no box and no tag of its own, so a touch on it finds the text view around it.
    parent.append(props.text ?? '');
    return;
  }
  const box = element(type === 'RCTVirtualText' ? 'span' : 'div', { className: type });
  box.dataset.tag = String(tag);
  if (type !== 'RCTVirtualText') box.classList.add('view');
  parent.append(box);
  // This must come before the branches below, which read the background colour, the padding and
  // `display` back from the box's style.
  setStyle(box, props);
  const { pointerEvents = 'auto' } = props;
  const isTouchable = around.isTouchable && /^(auto|box-only)$/.test(String(pointerEvents));
  // CSS hands `pointer-events` down to children, so each box sets its own value. Otherwise the
  // children of a "box-none" view could not be touched.
  box.style.pointerEvents = isTouchable ? 'auto' : 'none';

  if (type === 'RCTText') {
    box.classList.add('text');
    if (props.numberOfLines) clampLines(box, Number(props.numberOfLines));
  } else if (/TextInput/.test(type)) {
    box.classList.add('text');
    // An empty text shows the placeholder. Without either, a space keeps the field one line high.
    box.textContent = props.text || String(props.placeholder ?? ' ');
    return;
  } else if (/ScrollView$/.test(type)) {
    // Hidden overflow shows no scroll bars but still lets draw scroll the box by script.
    box.style.overflow = 'hidden';
    if (props.horizontal || /Horizontal/.test(type)) box.style.flexDirection = 'row';
  } else if (type === 'RCTImageView') {
    // The source may be a single object or a list. `flat` evens this out, and the first entry is
    // taken.
    const [source] = [props.source ?? props.src].flat() as ({ readonly uri?: string } | undefined)[];
    // The `background` shorthand resets the colour and the size, so the colour is repeated in it
    // and the size is set afterwards.
    box.style.background = `${box.style.backgroundColor} url(${JSON.stringify(source?.uri)}) center no-repeat`;
    box.style.backgroundSize = IMAGE_SIZES[String(props.resizeMode)] ?? 'cover';
  } else if (type === 'RNCSafeAreaView') {
    keepToSafeArea(box, props.edges as Record<string, string>, around.insets);
  } else if (/ModalHostView$/.test(type)) {
    // A fixed position takes the modal out of its parent's layout and lets it cover the window.
    Object.assign(box.style, { position: 'fixed', inset: 0, zIndex: 1 });
  } else if (/^RNSVGSvgView/.test(type)) {
    drawPicture({ tag, props, children }, box);
    return;
  }
  // "box-only" takes touches itself but keeps them from its children, and "box-none" does the
  // reverse. Only "auto" passes both this test and the one above.
  const isTouchableInside = around.isTouchable && /^(auto|box-none)$/.test(String(pointerEvents));
  for (const child of children) drawView(child, box, { ...around, isTouchable: isTouchableInside });
}

function setStyle(box: HTMLElement, props: ViewProps): void {
  const names = Object.keys(props).filter((name) => !SHORTHANDS.includes(name));
  // With `margin: 8`, `marginVertical: 4` and `marginTop: 2`, the top gets 2, the bottom 4 and the
  // sides 8, in whatever order the app gave them. The order within SHORTHANDS matters too: the
  // general name comes before the narrower ones.
  for (const name of [...SHORTHANDS, ...names]) {
    if (props[name] !== undefined) {
      // Properties that CSS does not know, such as `testID`, change nothing when they are assigned
      // to a style.
      Object.assign(box.style, { [CSS_NAMES[name] ?? name]: cssValue(name, props[name]) });
    }
  }
}

function cssValue(name: string, value: unknown): unknown {
  // The steps keep their order, on which the result depends: `[{ translateX: 10 }, { scale: 2 }]`
  // becomes "translateX(10px) scale(2)".
  if (name === 'transform') return (value as object[]).flatMap(Object.entries).map(transformStep).join(' ');
  if (name === 'textAlign') return TEXT_SIDES[String(value)] ?? value;
  // `flex: 1` becomes "1 1 0%", so views share the space without regard to their content. Zero and
  // negative numbers become "none", which neither grows nor shrinks.
  if (name === 'flex') return Number(value) > 0 ? `${value} 1 0%` : 'none';
  // Numbers have their alpha byte moved to the end, where CSS expects it: 0x80112233 becomes
  // "#11223380".
  if (/color$/i.test(name)) return colour(value);
  return typeof value === 'number' && !PLAIN_NUMBERS.includes(name) ? `${value}px` : value;
}

const transformStep = ([name, value]: [string, unknown]) =>
  `${name}(${typeof value === 'number' && name.startsWith('translate') ? `${value}px` : value})`;

/** React Native passes a colour as a number with the bytes alpha, red, green and blue. */
const colour = (value: unknown) =>
  typeof value === 'number'
    ? `#${(((value << 8) | (value >>> 24)) >>> 0).toString(16).padStart(8, '0')}`
    : String(value);

function clampLines(box: HTMLElement, lines: number): void {
  // Setting `display` below would make a hidden text visible.
  if (box.style.display === 'none') return;
  Object.assign(box.style, {
    display: '-webkit-box',
    WebkitBoxOrient: 'vertical',
    WebkitLineClamp: lines,
    overflow: 'hidden',
  });
}

function keepToSafeArea(
  box: HTMLElement,
  edges: Readonly<Record<string, string>>,
  insets: Scene['insets'],
): void {
  for (const [edge, inset] of Object.entries(insets)) {
    // "top" becomes `paddingTop`, and "left" becomes `paddingLeft`, which CSS_NAMES turns into the
    // side where lines start.
    const name = `padding${edge[0]?.toUpperCase()}${edge.slice(1)}`;
    const padding = (CSS_NAMES[name] ?? name) as 'padding';
    // The inset is added to the view's own padding: a `paddingTop` of 16 and an inset of 59 give
    // "calc(16px + 59px)".
    if (edges[edge] !== 'off') box.style[padding] = `calc(${box.style[padding] || '0px'} + ${inset}px)`;
  }
}

function drawPicture(
  { tag, props, children }: Pick<NativeView, 'tag' | 'props' | 'children'>,
  box: HTMLElement,
): void {
  const picture = document.createElementNS(SVG, 'svg');
  Object.assign(picture.style, { width: '100%', height: '100%', pointerEvents: 'none' });
  const { minX, minY, vbWidth, vbHeight, align } = props;
  // With 0, 0, 24 and 24 this is "0 0 24 24", and the picture scales to its box. Without a view
  // box, the shapes' units are pixels.
  if (vbWidth) picture.setAttribute('viewBox', [minX, minY, vbWidth, vbHeight].join(' '));
  if (align === 'none') picture.setAttribute('preserveAspectRatio', align);
  box.append(picture);
  for (const shape of children) drawShape(shape, picture, tag);
}

/** Two pictures may use the same name for different gradients, so each id also contains the picture's tag. */
function drawShape({ type, props, children }: NativeView, parent: Element, picture: number): void {
  // "RNSVGLinearGradient" becomes "linearGradient" and "RNSVGPath" becomes "path". Only the group
  // has a different name in SVG.
  const name = type.replace('RNSVG', '');
  const shape = document.createElementNS(
    SVG,
    name === 'Group' ? 'g' : name.charAt(0).toLowerCase() + name.slice(1),
  );
  for (const [key, value] of Object.entries(props)) {
    // `strokeWidth` becomes "stroke-width", but SVG itself writes `gradientUnits` with a capital.
    const attribute =
      key === 'gradientUnits' ? key : key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    // Paints, matrices and lists are objects, so they are left to the code below. Numbers that
    // stand for words are looked up: a `strokeLinecap` of 1 becomes "round".
    if (typeof value !== 'object')
      shape.setAttribute(attribute, SVG_WORDS[key]?.[Number(value)] ?? String(value));
  }
  const { propList = [], gradient = [] } = props as { propList?: string[]; gradient?: number[] };
  for (const paint of ['fill', 'stroke']) {
    // A paint that `propList` does not name gets no attribute here, so the shape inherits it from
    // its group.
    if (propList.includes(paint))
      shape.setAttribute(paint, paintOf(props[paint] as Paint | undefined, picture));
  }
  // Must match the id that paintOf builds for `url(#…)`, or shapes lose their gradients.
  if (props.name) shape.id = `${picture}-${props.name}`;
  if (props.matrix) shape.setAttribute('transform', `matrix(${props.matrix})`);
  // The list alternates between offsets and colours, so four entries make two stops.
  for (let i = 0; i < gradient.length; i += 2) {
    const stop = document.createElementNS(SVG, 'stop');
    stop.setAttribute('offset', String(gradient[i]));
    stop.setAttribute('stop-color', colour(gradient[i + 1]));
    shape.append(stop);
  }
  parent.append(shape);
  for (const child of children) drawShape(child, shape, picture);
}

/**
 * The paint's type is the index into the pair, and an index beyond it gives the text colour. No
 * paint at all means "none", since SVG would otherwise fill the shape with black.
 */
const paintOf = (paint: Paint | undefined, picture: number): string =>
  paint
    ? ([colour(paint.payload), `url(#${picture}-${paint.brushRef})`][paint.type] ?? 'currentColor')
    : 'none';
