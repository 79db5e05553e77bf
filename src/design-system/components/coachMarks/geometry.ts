/** A speech bubble's measures. Screens need them too, to find the place for its anchor. */
export const BUBBLE_GEOMETRY = {
  /** The tail's base. */
  TAIL_WIDTH: 8,
  /** From the body's edge to the tip. */
  TAIL_HEIGHT: 6,
  CORNER_RADIUS: 20,
  CONTENT_PADDING_TOP: 8,
  CONTENT_PADDING_BOTTOM: 8,
  CONTENT_PADDING_LEFT: 12,
  CONTENT_PADDING_RIGHT: 8,
  /** From the tip to the bubble's left edge, for a left tail. */
  TAIL_LEFT_OFFSET: 28,
  /** From the tip to the bubble's right edge, for a right tail. */
  TAIL_RIGHT_OFFSET: 28,
};

export type BubbleGeometry = typeof BUBBLE_GEOMETRY;
