import { domToJpeg } from 'modern-screenshot';
import type { CaptureView } from './contract';

export const captureView: CaptureView = (view) =>
  domToJpeg(view as unknown as HTMLElement, { quality: 1, scale: devicePixelRatio });
