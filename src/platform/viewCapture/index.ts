import { captureRef } from 'react-native-view-shot';
import type { CaptureView } from './contract';

export const captureView: CaptureView = (view) =>
  captureRef(view, { format: 'jpg', quality: 1, result: 'tmpfile' });
