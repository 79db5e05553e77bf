import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { simulatedPhone } from '../phone/simulatedPhone';
import type { UseRoll } from './contract';

/** A mouse that goes from one side of a phone's screen to the other turns it by so much both ways. */
const REACH = 20;
const PHONE_WIDTH = 480;
/** No hand turns a phone at once. */
const TURN = { duration: 150 };

export const useRoll: UseRoll = () => {
  const roll = useSharedValue(0);
  useEffect(() => {
    const tilt = (degrees: number) => roll.set(withTiming((degrees * Math.PI) / 180, TURN));
    const followMouse = ({ pointerType, clientX }: PointerEvent) => {
      const half = Math.min(innerWidth, PHONE_WIDTH) / 2;
      if (pointerType === 'mouse') tilt(((clientX - innerWidth / 2) / half) * REACH);
    };
    const stop = simulatedPhone.events.on('tilt', tilt);
    window.addEventListener('pointermove', followMouse);
    return () => {
      stop();
      window.removeEventListener('pointermove', followMouse);
    };
  }, [roll]);
  return roll;
};
