import { NavigationContext } from '@react-navigation/native';
import { Image } from 'expo-image';
import { use, useEffect, useState } from 'react';

const FIRST_PAUSE = 3_000;
const LONGEST_PAUSE = 30_000;

interface Reading {
  address?: string;
  /** How often it has been asked for again. */
  tries: number;
  /** When it last failed, for as long as it is missing. */
  failedAt?: number;
  /** When it was there after all. */
  foundAt?: number;
}

const FIRST: Reading = { tries: 0 };

/**
 * Neither phones nor browsers ask again for a picture that has failed. This does, after some seconds and
 * when it comes into view. With `foundAt` as its key, a picture is drawn anew once it is there.
 */
export function useMissingPicture(address: string | undefined, isInView = true) {
  const navigation = use(NavigationContext);
  const [latest, setReading] = useState(FIRST);
  const reading = latest.address === address ? latest : FIRST;
  const { tries, failedAt, foundAt } = reading;

  useEffect(() => {
    if (!address || failedAt === undefined || !isInView) return;
    const readAgain = async () => {
      // Behind another page it waits for the way back.
      if (navigation?.isFocused() === false) return;
      stop();
      const isThere = await Image.prefetch(address).catch(() => false);
      const result = { address, tries: tries + 1, [isThere ? 'foundAt' : 'failedAt']: Date.now() };
      // It may have to show another one by now.
      setReading((current) => (current.failedAt === failedAt ? result : current));
    };
    const pause = Math.min(FIRST_PAUSE * 2 ** tries, LONGEST_PAUSE);
    const timer = setTimeout(readAgain, failedAt + pause - Date.now());
    const stopListening = navigation?.addListener('focus', readAgain);
    const stop = () => {
      clearTimeout(timer);
      stopListening?.();
    };
    return stop;
  }, [address, failedAt, isInView, navigation, tries]);

  return {
    isMissing: failedAt !== undefined,
    foundAt,
    onError: () => setReading({ ...reading, address, failedAt: Date.now() }),
  };
}
