import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { AppLogger } from '@/core/logger';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { MainStackParamList } from '@/navigation/main/params';
import { refreshGridsAndCards } from './refreshGridsAndCards';
import { unclaimedRewards } from './unclaimedRewards';
import { usePostGridClaimReward } from './usePostGridClaimReward';

/**
 * For each page of a grid: claims the reward of an earlier one whose claim failed or was cut short, and
 * shows what came of it in place of the page. Should it fail again, the next grid tries.
 */
export function useClaimLeftReward(): void {
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList>>();
  const ifStillHere = useIfStillHere();
  const { postGridClaimReward } = usePostGridClaimReward({ isQuiet: true });

  const claimLeftReward = useEffectEvent(async () => {
    const left = await unclaimedRewards.first();
    if (!left) return;
    const { gridStatusId, editionId, resultPage } = left;
    await postGridClaimReward(gridStatusId);
    refreshGridsAndCards();
    ifStillHere(() => navigation.replace(resultPage, { gridStatusId, editionId }));
  });
  useEffect(() => {
    claimLeftReward().catch((failure: unknown) =>
      AppLogger.error('A reward is still to be claimed', failure),
    );
  }, []);
}
