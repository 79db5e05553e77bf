/** Copies of pictures that the phone keeps beside the app's own files: shown, chosen or shared ones. */
export interface PictureCopies {
  delete(): Promise<void>;
}
