import { useImperativeHandle, useRef, type CSSProperties } from 'react';
import { CodesInSight } from './CodesInSight';
import type { CameraPreviewProps } from './contract';

/** What there is to see around the phone: a table in a café, and the fan who holds it. */
const SCENES = { back: '/assets/camera-back.webp', front: '/assets/camera-front.webp' };

/** How many times larger the closest view shows things. */
const CLOSEST = 4;

const filling: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
};

/** The part of the scene that the zoom leaves, in the scene's own pixels. */
async function photograph(scene: HTMLImageElement, scale: number, isMirrored: boolean) {
  await scene.decode();
  const [width, height] = [scene.naturalWidth / scale, scene.naturalHeight / scale];
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width);
  canvas.height = Math.round(height);
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser takes no photos');
  if (isMirrored) pen.setTransform(-1, 0, 0, 1, canvas.width, 0);
  const left = (scene.naturalWidth - width) / 2;
  const top = (scene.naturalHeight - height) / 2;
  pen.drawImage(scene, left, top, width, height, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 1);
}

/** A drawn scene: at a desk, a webcam would show the room, from one side only and without a zoom. */
export function CameraPreview({ ref, facing, zoom, onCode }: CameraPreviewProps) {
  const scene = useRef<HTMLImageElement>(null);
  const scale = CLOSEST ** zoom;
  const isMirrored = facing === 'front';

  useImperativeHandle(
    ref,
    () => ({ takePhoto: () => photograph(scene.current!, scale, isMirrored) }),
    [scale, isMirrored],
  );

  return (
    <>
      <img
        ref={scene}
        src={SCENES[facing]}
        alt=""
        style={{ ...filling, transform: `scale(${isMirrored ? -scale : scale}, ${scale})` }}
      />
      {onCode && <CodesInSight onCode={onCode} />}
    </>
  );
}
