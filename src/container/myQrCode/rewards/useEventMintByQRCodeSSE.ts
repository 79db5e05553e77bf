import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { invalidateQueriesByIncludes, QUERY_KEYS } from '@/data';
import { refreshCardSummaries } from '@/data/cards';
import type { EventReward } from '@/domain/eventRewards';
import { vibrateCustomPattern } from '@/platform/haptics';
import { listenForRewards } from './listenForRewards';

export interface PresentedReward extends EventReward {
  /** With it the phone tells of a new batch. */
  isFirstOfBatch: boolean;
}

const KINDS: readonly unknown[] = ['vossel', 'badge', undefined, null, ''];

/** Those that this version can show. */
const presentable = (batch: readonly EventReward[]): PresentedReward[] =>
  batch
    .filter(({ kind }) => KINDS.includes(kind))
    .map((reward, index) => ({ ...reward, isFirstOfBatch: index === 0 }));

function loadPictures(rewards: readonly EventReward[]): void {
  const pictures = rewards.flatMap(({ frontImage, backImage }) => [frontImage, backImage]);
  const addresses = pictures.filter((picture) => picture !== undefined);
  // Whoever shows them tries again.
  Image.prefetch(addresses).catch(() => undefined);
}

/** What the fan has is another thing now, on every page. */
function refreshBelongings(): void {
  refreshCardSummaries();
  void invalidateQueriesByIncludes({ queryKeys: [...QUERY_KEYS.badge.all] });
}

/** The rewards that arrive while the page is open, to be shown one after the other. */
export function useEventMintByQRCodeSSE({ enabled }: { enabled: boolean }) {
  const [rewards, setRewards] = useState<PresentedReward[]>([]);
  const [index, setIndex] = useState(0);

  useEffect(() => {
    if (!enabled) return;
    const stop = listenForRewards((batch) => {
      refreshBelongings();
      void invalidateQueriesByIncludes({ queryKeys: [QUERY_KEYS.users.me()] });
      const arrived = presentable(batch);
      loadPictures(arrived);
      setRewards((earlier) => [...earlier, ...arrived]);
    });
    return () => {
      stop();
      // The booth may have given something while the connection was broken.
      refreshBelongings();
    };
  }, [enabled]);

  const reward = rewards[index];
  useEffect(() => {
    if (!reward?.isFirstOfBatch) return;
    vibrateCustomPattern([
      { type: 'impactLight', delay: 150 },
      { type: 'impactHeavy', delay: 0 },
    ]);
  }, [reward]);

  return {
    reward,
    /** Names the reward among all that came. */
    index,
    hasNext: index + 1 < rewards.length,
    onNext: () => setIndex(index + 1),
  };
}
