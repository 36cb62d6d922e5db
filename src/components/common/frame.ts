/**
 * Turns a component's margin, padding and colour settings into React Native styles. Unset lengths
 * become 0, while an unset colour becomes undefined, so no background is set.
 */
type Length = number | null | undefined;

export interface FrameStyle {
  readonly component_margin_top?: Length;
  readonly component_margin_bottom?: Length;
  readonly component_padding_top?: Length;
  readonly component_padding_bottom?: Length;
  readonly component_padding_left?: Length;
  readonly component_padding_right?: Length;
  readonly component_background_color?: string | null;
}

/** The frame without paddings, for components whose cells have the paddings and scroll with them. */
export const outerFrame = (style: FrameStyle) => ({
  marginTop: style.component_margin_top ?? 0,
  marginBottom: style.component_margin_bottom ?? 0,
  backgroundColor: style.component_background_color ?? undefined,
});

/**
 * Builds on outerFrame and adds the paddings. Use it where the cells do not carry the paddings
 * themselves, or they would count twice.
 */
export const wholeFrame = (style: FrameStyle) => ({
  ...outerFrame(style),
  paddingTop: style.component_padding_top ?? 0,
  paddingBottom: style.component_padding_bottom ?? 0,
  paddingLeft: style.component_padding_left ?? 0,
  paddingRight: style.component_padding_right ?? 0,
});
