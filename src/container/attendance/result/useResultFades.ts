import { useEffect, useState } from 'react';
import { useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

const FADE = { duration: 500 };
const BUTTON_AFTER_MS = 3000;

/** One part of the page after the other appears, from when the film is over. */
export function useResultFades(isStarted: boolean) {
  const titleFadeAnim = useFade(isStarted, 500);
  const subtitleFadeAnim = useFade(isStarted, 1000);
  const arrowFadeAnim = useFade(isStarted, 2000);
  const onboardingAnim = useFade(isStarted, 2500);

  // What nobody sees yet must not be pressed, so the button itself comes late.
  const [isButtonThere, setIsButtonThere] = useState(false);
  const CTAFadeAnim = useFade(isButtonThere, 0);
  useEffect(() => {
    if (!isStarted) return;
    const timer = setTimeout(() => setIsButtonThere(true), BUTTON_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isStarted]);

  return {
    titleFadeAnim,
    subtitleFadeAnim,
    arrowFadeAnim,
    onboardingAnim,
    CTAFadeAnim,
    isButtonThere,
  };
}

function useFade(isStarted: boolean, delayMs: number) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    if (isStarted) opacity.set(withDelay(delayMs, withTiming(1, FADE)));
  }, [isStarted, opacity, delayMs]);
  return opacity;
}
