import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { AppLogger } from '@/core/logger';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { UnitGridSpec } from '@/domain/grids';
import type { MainStackParamList } from '@/navigation/main/params';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { refreshGridsAndCards } from '../completion/refreshGridsAndCards';
import { unclaimedRewards } from '../completion/unclaimedRewards';
import { usePostGridClaimReward } from '../completion/usePostGridClaimReward';
import { usePostGridComplete } from '../completion/usePostGridComplete';
import { getSlots, type UnitGridPairs } from './pairs';

const RESULT_PAGE = 'UnitGridResultScreen';

/** Trades two pairs for the card of both members, and shows it in place of the page. */
export function useCombineCards(grid: UnitGridSpec) {
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList>>();
  const untilHere = useUntilHere();
  const { postGridComplete } = usePostGridComplete({ resultPage: RESULT_PAGE });
  const { postGridClaimReward } = usePostGridClaimReward();

  const [isCombining, combine] = useOneAtATime(async (pairs: UnitGridPairs) => {
    const editionId = grid.edition.id;
    const completion = {
      gridId: Number(grid.id),
      editionId,
      slots: getSlots(pairs, grid.slots),
    };
    try {
      const gridStatusId = await postGridComplete(completion);
      await postGridClaimReward(gridStatusId);
      refreshGridsAndCards();
      // Should a link have closed the page, the next grid shows the result.
      const reward = { ...completion, gridStatusId, resultPage: RESULT_PAGE } as const;
      await untilHere(() => void unclaimedRewards.keep(reward));
      navigation.replace(RESULT_PAGE, { gridStatusId, editionId });
    } catch (failure) {
      AppLogger.error('Cards could not be combined', failure);
    }
  });
  useNoBackWhile(isCombining);
  return { isCombining, combine };
}
