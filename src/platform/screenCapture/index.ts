import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

/**
 * Keeps screenshots and recordings out until the function that it gives is called. Each page has a key of its
 * own: with a shared one, the first page to leave would let them in for the others.
 */
export function blockScreenCapture(key: string): () => void {
  void preventScreenCaptureAsync(key);
  return () => void allowScreenCaptureAsync(key);
}
