import type { Ref } from 'react';

/** The side of the phone that the camera looks out of. */
export type CameraFacing = 'back' | 'front';

export interface Camera {
  /**
   * Resolves with the address of a photo that stands as the preview did: upright, zoomed, and mirrored in
   * front. It waits for a camera that is still opening, and fails when none answers in time.
   */
  takePhoto(): Promise<string>;
}

/**
 * What the camera sees, filling its parent; what doesn't fit is cut off on both sides. The camera runs as
 * long as this is drawn, so a page that loses the focus takes it away.
 */
export interface CameraPreviewProps {
  ref?: Ref<Camera>;
  facing: CameraFacing;
  /** 0 is the widest view, 1 the closest. */
  zoom: number;
  /**
   * Hears the text of each QR code in sight, several times a second for as long as it is there. Give it
   * from the beginning on: a camera that is to read from now on starts anew.
   */
  onCode?: (text: string) => void;
}
