import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { AppLogger } from '@/core/logger';
import { getQueryClient } from '@/data';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { getVossel } from '@/domain/cards';
import { getGrid } from '@/domain/grids';
import type { MainStackParamList } from '@/navigation/main/params';
import { refreshGridsAndCards } from './refreshGridsAndCards';
import {
  firstCardOf,
  GRID_REWARD,
  unclaimedRewards,
  type UnclaimedReward,
} from './unclaimedRewards';
import { unlessRefused } from './unlessRefused';
import { usePostGridClaimReward } from './usePostGridClaimReward';

/**
 * When the answer to a completion got lost, only the cards tell whether the server has taken them. Then it
 * gives the same answer again.
 */
async function findGridStatusId(left: UnclaimedReward) {
  const card = await unlessRefused(getVossel().vosselControllerGetOwnedByMe(firstCardOf(left)));
  if (!card?.inventory.usedForGrid) return undefined;
  const { gridId, editionId, slots } = left;
  const answer = getGrid().gridControllerCompleteGrid(gridId, { editionId, slots });
  return (await unlessRefused(answer))?.gridStatusId;
}

/**
 * For each page of a grid: claims the reward of an earlier one whose claim failed or was cut short, and
 * shows what came of it in place of the page. Should it fail again, the next grid tries.
 */
export function useClaimLeftReward(): void {
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList>>();
  const ifStillHere = useIfStillHere();
  const { postGridClaimReward } = usePostGridClaimReward({ isQuiet: true });

  const claimLeftReward = useEffectEvent(async () => {
    // Another page is about to get its reward, and shows it.
    if (getQueryClient().isMutating({ mutationKey: GRID_REWARD }) > 0) return;
    const left = await unclaimedRewards.first();
    if (!left) return;
    const { editionId, resultPage } = left;
    const gridStatusId = left.gridStatusId ?? (await findGridStatusId(left));
    if (!gridStatusId) {
      return unclaimedRewards.remove((one) => firstCardOf(one) === firstCardOf(left));
    }
    await unclaimedRewards.keep({ ...left, gridStatusId });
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
