import { domToBlob, domToJpeg } from 'modern-screenshot';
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
