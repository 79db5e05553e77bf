import { size } from '@/design-system/theme';
import { heightRatioForVossel } from '@/design-system/tokens';

/** The shapes that a proof shot can have, as labels and as width over height. */
export const ETIQUETTE_RATIO_KEYS = ['1:1', '3:4', '9:16'] as const;
export const ETIQUETTE_RATIO_ARRAY = [1, 3 / 4, 9 / 16] as const;

/** Of the card and the sleeve around it, in a frame as wide as the design's screen. */
export const ETIQUETTE_DIMENSIONS = {
  IMAGE: { width: 135 },
  SLEEVE: { horizontalPaddingForImage: 10, topPaddingForImage: 10, bottomPaddingForImage: 22 },
};

/** In points, for a frame whose shorter side is so long. */
export const scaleByCameraSize = (length: number, frameSize: number) =>
  (length / size.FIGMA_DEVICE_WIDTH) * frameSize;

/** Where a card lies in its frame: moved by points, then resized and turned (in radians) about its centre. */
export interface Placement {
  translateX: number;
  translateY: number;
  scale: number;
  rotation: number;
}

export function placementStyle({ translateX, translateY, scale, rotation }: Placement) {
  'worklet';
  return {
    transform: [{ translateX }, { translateY }, { scale }, { rotate: `${rotation}rad` }],
  };
}

const TILT = (-13 * Math.PI) / 180;

/** Where a card lies in a new frame: at the right edge, below the middle, a little tilted. */
export function getInitialTransform(frame: { width: number; height: number }): Placement {
  const frameSize = Math.min(frame.width, frame.height);
  const imageWidth = scaleByCameraSize(ETIQUETTE_DIMENSIONS.IMAGE.width, frameSize);
  const spaceBelow = frame.height - imageWidth * heightRatioForVossel;
  const normalizedSpace = (spaceBelow * size.FIGMA_DEVICE_WIDTH) / frameSize;
  return {
    translateX: frame.width - imageWidth,
    translateY: (normalizedSpace * 2) / 3,
    scale: 1,
    rotation: TILT,
  };
}

interface CameraLayout {
  screenWidth: number;
  screenHeight: number;
  topInset: number;
  bottomInset: number;
  cameraRatio: number;
  includeBottomInsets?: boolean;
  additionalOffset?: number;
}

/** Whether the room below the app bar is too low for a frame as wide as the screen. */
export function getCameraLayoutConfig({
  screenWidth,
  screenHeight,
  topInset,
  bottomInset,
  cameraRatio,
  includeBottomInsets = false,
  additionalOffset = 0,
}: CameraLayout) {
  const belowBar = screenHeight - topInset - size.TAVIO_TOP_APP_BAR_HEIGHT;
  const height = includeBottomInsets ? belowBar - bottomInset - additionalOffset : belowBar;
  return { isWideScreen: Math.min(screenWidth, size.TAVIO_MAX_WIDTH) / height >= cameraRatio };
}
