import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type SyntheticEvent,
} from 'react';
import { simulatedPhone } from '../phone/simulatedPhone';
import type { CallVideoProps } from './contract';
import { playAloud } from './playAloud';

export type { CallPicture, FrameSize } from './contract';

const RETRY_AFTER_MS = 2000;

function pictureOf(video: HTMLVideoElement): string {
  // Before its first frame a video draws an empty picture.
  if (video.readyState < HTMLMediaElement.HAVE_CURRENT_DATA || video.currentTime === 0) {
    throw new Error('There is no picture yet');
  }
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  return canvas.toDataURL('image/png').split(',')[1]!;
}

/** Browsers play the stream by themselves, and go on when they find their server again. */
export function CallVideo({
  ref,
  stream,
  fit = 'contain',
  isSilent = false,
  floats,
  onFrameSize,
  onPictureInPicture,
}: CallVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [hasPicture, setHasPicture] = useState(false);
  useImperativeHandle(ref, () => ({ takePicture: async () => pictureOf(video.current!) }), []);

  useEffect(() => {
    const element = video.current!;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let stopWaiting = () => {};
    const begin = () => {
      element.src = stream;
      stopWaiting();
      stopWaiting = playAloud(element);
    };
    const beginAgain = () => (timer = setTimeout(begin, RETRY_AFTER_MS));
    element.addEventListener('error', beginAgain);
    begin();
    return () => {
      element.removeEventListener('error', beginAgain);
      clearTimeout(timer);
      stopWaiting();
      // Else the browser goes on loading.
      element.removeAttribute('src');
      element.load();
    };
  }, [stream]);

  // Whether it is muted is up to the browser, until the first touch.
  useEffect(() => {
    video.current!.volume = isSilent ? 0 : 1;
  }, [isSilent]);

  const tell = useEffectEvent((isOn: boolean) => {
    if (floats) onPictureInPicture?.(isOn);
  });
  useEffect(() => simulatedPhone.events.on('pictureInPicture', tell), []);

  /** A new size is known a moment before there is anything to see. */
  const awaitFrame = ({ currentTarget }: SyntheticEvent<HTMLVideoElement>) =>
    currentTarget.requestVideoFrameCallback((_, { width, height }) => {
      setHasPicture(true);
      onFrameSize({ width, height });
    });

  return (
    <video
      ref={video}
      playsInline
      // A picture can be taken only of a video whose server agrees.
      crossOrigin="anonymous"
      onResize={awaitFrame}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: fit,
        opacity: hasPicture ? 1 : 0,
      }}
    />
  );
}
