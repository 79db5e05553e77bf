import { captureRef } from 'react-native-view-shot';
import type { ViewCapture } from './contract';

export type { PictureFile } from './contract';

export const captureView: ViewCapture['captureView'] = (view) =>
  captureRef(view, { format: 'jpg', quality: 1, result: 'tmpfile' });

export const capturePng: ViewCapture['capturePng'] = async (view, name) => {
  const uri = await captureRef(view, { format: 'png', quality: 1, result: 'tmpfile' });
  return { uri, name, type: 'image/png' };
};

export const captureInPixels: ViewCapture['captureInPixels'] = (view, pixels) =>
  captureRef(view, { format: 'png', quality: 1, result: 'base64', ...pixels });
