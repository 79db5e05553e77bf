import { useRef, useState } from 'react';
import { staticAsset } from '@/core/config';
import { FullScreenVideo, useEndOfFilm } from '@/design-system/components/fullScreen';
import { TavioLoading } from '@/design-system/overlays/loading';

interface ShowFilmProps {
  /** Among the static files. */
  name: string;
  paused?: boolean;
  /** The second after which the show goes on, while the film plays to its end. */
  cueAt: number;
  /** Called once, with or without the film. */
  onCue: () => void;
  /** Called when the film is off the screen. */
  onEnd?: () => void;
  /** Called when the film can't be played. Without it the show goes on by itself. */
  onError?: () => void;
}

/** A film over the whole page, which sets off what comes next. */
export function ShowFilm({ name, paused = false, cueAt, onCue, onEnd, onError }: ShowFilmProps) {
  const [stage, setStage] = useState<'loading' | 'playing' | 'over'>('loading');
  const hasCued = useRef(false);

  const goOn = () => {
    if (hasCued.current) return;
    hasCued.current = true;
    onCue();
  };
  const leave = () => {
    setStage('over');
    goOn();
    onEnd?.();
  };
  const film = useEndOfFilm(leave, {
    isPaused: paused || stage === 'over',
    patienceSeconds: 8,
  });

  if (stage === 'over') return null;
  return (
    <>
      <FullScreenVideo
        sourceUri={staticAsset(name)}
        paused={paused}
        onVideoLoad={() => setStage('playing')}
        onProgress={({ currentTime }) => {
          film.onProgress();
          if (currentTime > cueAt) goOn();
        }}
        onEnd={film.onEnd}
        // Once the show has gone on, nobody needs the film.
        onError={() => (onError && !hasCued.current ? onError() : film.onError())}
      />
      {stage === 'loading' && <TavioLoading />}
    </>
  );
}
