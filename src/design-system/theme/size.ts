/** Measures that many screens share. */
export const size = {
  /** The widest that a screen's content gets. */
  TAVIO_MAX_WIDTH: 480,
  /** The app bar's height below the top safe-area inset. */
  TAVIO_TOP_APP_BAR_HEIGHT: 52,
  /** The grid of cards. */
  vosselList: {
    HORIZONTAL_GAP_BETWEEN_VOSSELS: 8,
    VERTICAL_GAP_BETWEEN_VOSSELS: 8,
    PADDING_TOP: 8,
    PADDING_HORIZONTAL: 16,
  },
  /** The greatest height of the membership buttons on the live tab. */
  LIVE_MEMBERSHIP_BUTTON_HEIGHT: 148,
  /** A card's number is laid out at this size and scaled down with the card. */
  VOSSEL_NUMBER_TEXT_CONTAINER_STYLE: {
    width: 410,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** The screen that the design is drawn on; a measure scales with the view's width over this. */
  FIGMA_DEVICE_WIDTH: 375,
} as const;
