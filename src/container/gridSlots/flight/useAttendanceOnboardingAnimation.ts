import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { AttendanceStage } from '@/domain/attendance';
import { findFlightTarget } from './findFlightTarget';
import type { WindowLayout } from './flightPath';

interface AttendanceOnboardingAnimationOptions {
  /** The mission that has just been done. */
  rewardAnimationStageName?: string;
  stages?: readonly AttendanceStage[];
  /** Reads the stages anew. Called when no card could fly. */
  refetch: () => unknown;
  /** The server will still tell of the card: the flight waits for it. */
  isBeingCounted?: boolean;
}

interface Flight {
  /** The mission whose reward is to fly. */
  stageName?: string;
  /** Where its slot lies. The card flies as soon as this is known. */
  slotLayout?: WindowLayout;
  hasArrived?: boolean;
}

/** Until then the page may still move. */
const SETTLED_AFTER_MS = 500;
/** Nothing can be pressed meanwhile, so a flight that can't start is given up. */
const START_LIMIT_MS = 3000;

/**
 * Lets the reward of a mission that has just been done fly into its slot, once. It ends early when the
 * fan leaves the tab; the slot then simply shows the card.
 */
export function useAttendanceOnboardingAnimation({
  rewardAnimationStageName,
  stages = [],
  refetch,
  isBeingCounted = false,
}: AttendanceOnboardingAnimationOptions) {
  const navigation = use(NavigationContext);
  const [given, setGiven] = useState(rewardAnimationStageName);
  const [flight, setFlight] = useState<Flight>({ stageName: rewardAnimationStageName });
  const slot = useRef<View>(null);

  // The flight goes on when its page forgets the name; only another name starts a new one.
  if (rewardAnimationStageName !== given) {
    setGiven(rewardAnimationStageName);
    if (rewardAnimationStageName) setFlight({ stageName: rewardAnimationStageName });
  }

  const { stageName, slotLayout, hasArrived = false } = flight;
  const target = findFlightTarget(stages, stageName);
  const isAnimationVisible = Boolean(target?.thumbnail && slotLayout);
  const isAnimationPending = Boolean(target?.thumbnail && !slotLayout);

  const end = () => setFlight({});

  useEffect(() => {
    if (!isAnimationPending) return;
    const measure = () =>
      slot.current?.measureInWindow((pageX, pageY, width, height) => {
        if (width === 0 || height === 0) return;
        setFlight((waiting) => ({ ...waiting, slotLayout: { pageX, pageY, width, height } }));
      });
    const timer = setInterval(measure, SETTLED_AFTER_MS);
    return () => clearInterval(timer);
  }, [isAnimationPending]);

  const giveUp = useEffectEvent(() => {
    end();
    refetch();
  });
  useEffect(() => {
    if (!stageName || isAnimationVisible || isBeingCounted) return;
    const timer = setTimeout(() => giveUp(), START_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [stageName, isAnimationVisible, isBeingCounted]);

  useEffect(() => navigation?.addListener('blur', () => setFlight({})), [navigation]);

  return {
    isAnimationVisible,
    /** The card is about to fly: the page waits for it. */
    isAnimationPending,
    hasArrived,
    animationTargetSlotNumber: target?.slotNumber,
    animationTargetThumbnail: target?.thumbnail,
    animationTargetSlotLayout: slotLayout,
    /** For the view of the target slot. */
    animationTargetSlotRef: slot,
    handleArrival: () => setFlight((landed) => ({ ...landed, hasArrived: true })),
    handleAnimationComplete: end,
  };
}
