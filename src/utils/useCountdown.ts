import { useEffect, useEffectEvent, useState } from 'react';

interface CountdownOptions {
  endTime?: Date;
  onComplete?: () => void;
  /** How often it counts, in ms. */
  interval?: number;
}

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** "05:03:09". Hours go on past a day. */
function formatTime(ms: number): string {
  const seconds = Math.floor(ms / 1000);
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map(twoDigits)
    .join(':');
}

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
