import { useEffect, useEffectEvent, useState } from 'react';
import { accelerometer } from '@/platform/accelerometer';
import { shell } from '@/platform/shell';

const INTERVAL_MS = 400;
/** In g: a phone at rest reads 1, and no tilt comes near. */
const SHAKEN = 3;

/** Tells of every reading that only a shaken phone gives, while the app is in front. */
export function useShake(onShake: () => void): void {
  const shaken = useEffectEvent(onShake);
  const [isActive, setActive] = useState(() => shell.appState() === 'active');
  useEffect(() => shell.onAppState((state) => setActive(state === 'active')), []);

  useEffect(() => {
    if (!isActive) return;
    return accelerometer.onReading(({ x, y, z }) => {
      if (Math.hypot(x, y, z) > SHAKEN) shaken();
    }, INTERVAL_MS);
  }, [isActive]);
}
