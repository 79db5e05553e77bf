import type { Ref } from 'react';

export interface FrameSize {
  width: number;
  height: number;
}

export interface CallPicture {
  /** What is to be seen now, as a PNG in Base64. Fails as long as there is no picture yet. */
  takePicture(): Promise<string>;
}

/** The broadcast's picture over all of its parent, with its sound. Transparent until there is a picture. */
export interface CallVideoProps {
  ref?: Ref<CallPicture>;
  stream: string;
  fit?: 'contain' | 'cover';
  /** Goes on without its sound. */
  isSilent?: boolean;
  /** Whether the sound goes on behind other apps. */
  playsInBackground: boolean;
  /** Whether the picture floats over other apps, where the phone can. */
  floats: boolean;
  /** The first one tells that there is a picture; others follow when its size changes. */
  onFrameSize(size: FrameSize): void;
  /** The phone shows nothing but this picture, in a small window, or has stopped to. */
  onPictureInPicture?(isOn: boolean): void;
}
