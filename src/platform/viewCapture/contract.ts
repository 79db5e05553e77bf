import type { View } from 'react-native';

/** What a multipart form takes: a file's address on the phone, its content in a browser. */
export type PictureFile = Blob | { uri: string; name: string; type: 'image/png' };

/**
 * Takes a picture of what a view shows, in the screen's own pixels. Pictures in it come from React Native's
 * `Image` with `fadeDuration={0}`: a phone can't read those of `expo-image` back. The view has
 * `collapsable={false}`. One that nobody shall see lies in a transparent parent: transparent itself, it would
 * give an empty picture.
 */
export interface ViewCapture {
  /** Resolves with the address of a JPEG picture. */
  captureView(view: View): Promise<string>;
  /** Resolves with a PNG picture under this name, which keeps what is transparent. */
  capturePng(view: View, name: string): Promise<PictureFile>;
  /**
   * Resolves with a PNG picture of exactly so many pixels, in Base64. The view's layout has this size over
   * the screen's pixel ratio; how large its parents draw it doesn't matter.
   */
  captureInPixels(view: View, pixels: { width: number; height: number }): Promise<string>;
}
