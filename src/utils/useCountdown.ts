import { useEffect, useEffectEvent, useState } from 'react';
import { timeLeftTexts } from './time/timeLeft';

interface CountdownOptions {
  endTime?: Date;
  onComplete?: () => void;
  /** How often it counts, in ms. */
  interval?: number;
}

/** "05:03:09". Hours go on past a day. */
const formatTime = (ms: number): string => timeLeftTexts(ms / 1000).join(':');

/** Counts down to a time, and says once when it has come. */
export function useCountdown({ endTime, onComplete, interval = 1000 }: CountdownOptions) {
  const endsAt = endTime?.getTime() || 0;
  const [now, setNow] = useState<number>();
  const timeLeft = now === undefined ? 0 : Math.max(0, endsAt - now);
  const complete = useEffectEvent(() => onComplete?.());

  useEffect(() => {
    const count = () => {
      const time = Date.now();
      setNow(time);
      if (time < endsAt) return;
      clearInterval(timer);
      complete();
    };
    const timer = setInterval(count, interval);
    count();
    return () => clearInterval(timer);
  }, [endsAt, interval]);

  return {
    timeLeft,
    isComplete: now !== undefined && timeLeft === 0,
    formatTime,
    formattedTime: formatTime(timeLeft),
  };
}
