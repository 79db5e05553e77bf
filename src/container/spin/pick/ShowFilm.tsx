import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { staticAsset } from '@/core/config';
import { FullScreenVideo } from '@/design-system/components/fullScreen';
import { TavioLoading } from '@/design-system/overlays/loading';

/** A film that stalls says nothing. */
const LIMIT_MS = 8000;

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
  const leaveStalled = useEffectEvent(() => {
    if (!hasCued.current) leave();
  });
  useEffect(() => {
    if (paused) return;
    const timer = setTimeout(() => leaveStalled(), LIMIT_MS);
    return () => clearTimeout(timer);
  }, [paused]);

  if (stage === 'over') return null;
  return (
    <>
      <FullScreenVideo
        sourceUri={staticAsset(name)}
        paused={paused}
        onVideoLoad={() => setStage('playing')}
        onProgress={({ currentTime }) => {
          if (currentTime > cueAt) goOn();
        }}
        onEnd={leave}
        // Once the show has gone on, nobody needs the film.
        onError={() => (onError && !hasCued.current ? onError() : leave())}
      />
      {stage === 'loading' && <TavioLoading />}
    </>
  );
}
