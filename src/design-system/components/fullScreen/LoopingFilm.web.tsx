import { useEffect, useRef } from 'react';
import type { LoopingFilmProps } from './loopingFilmProps';

/** Plays a film over all of its parent, silent and without an end. */
export default function LoopingFilm({ source, onReadyForDisplay }: LoopingFilmProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Given while drawing, a film that is quickly ready would tell nobody.
  useEffect(() => {
    if (video.current) video.current.src = source;
  }, [source]);
  return (
    <video
      ref={video}
      aria-hidden
      autoPlay
      loop
      muted
      playsInline
      onCanPlay={onReadyForDisplay}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
