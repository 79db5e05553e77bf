import { useWindowDimensions } from 'react-native';

export const SCREEN_MAX_WIDTH = 430;
export const QR_CONTENT_MARGIN_HORIZONTAL = 76;
export const QR_CONTENT_MARGIN_TOP = 52;
export const QR_CONTENT_MARGIN_BOTTOM = 32;
export const QR_IMAGE_PADDING = 20;
export const TEXT_HORIZONTAL_PADDING = 16;
export const TEXT_ROW_GAP = 12;

/** The side of the white box around the code, and the width of a reward. */
export const useQRSide = () =>
  Math.min(SCREEN_MAX_WIDTH, useWindowDimensions().width) - 2 * QR_CONTENT_MARGIN_HORIZONTAL;
