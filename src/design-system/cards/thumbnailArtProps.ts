export interface ThumbnailArtProps {
  source: string;
  label: string;
  /** Called when the picture has loaded or failed. */
  onLoadEnd: () => void;
}
