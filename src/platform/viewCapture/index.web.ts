import { domToBlob, domToJpeg, domToPng } from 'modern-screenshot';
import type { View } from 'react-native';
import type { ViewCapture } from './contract';

export type { PictureFile } from './contract';

const elementOf = (view: View) => view as unknown as HTMLElement;

export const captureView: ViewCapture['captureView'] = (view) =>
  domToJpeg(elementOf(view), { quality: 1, scale: devicePixelRatio });

export const capturePng: ViewCapture['capturePng'] = async (view, name) => {
  const type = 'image/png';
  const picture = await domToBlob(elementOf(view), { type, scale: devicePixelRatio });
  return new File([picture], name, { type });
};

/** The library rounds down, and 1083 / 2.625 * 2.625 may be a hair less than 1083. */
const HAIR = 1e-6;

export const captureInPixels: ViewCapture['captureInPixels'] = async (view, { width, height }) => {
  const size = { width: width / devicePixelRatio, height: height / devicePixelRatio };
  const picture = await domToPng(elementOf(view), { ...size, scale: devicePixelRatio + HAIR });
  return picture.split(',')[1]!;
};
