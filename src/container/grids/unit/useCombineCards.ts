import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { AppLogger } from '@/core/logger';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { UnitGridSpec } from '@/domain/grids';
import type { MainStackParamList } from '@/navigation/main/params';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { refreshGridsAndCards } from '../completion/refreshGridsAndCards';
import { usePostGridClaimReward } from '../completion/usePostGridClaimReward';
import { usePostGridComplete } from '../completion/usePostGridComplete';
import { getSlots, type UnitGridPairs } from './pairs';

/** Trades two pairs for the card of both members, and shows it in place of the page. */
export function useCombineCards(grid: UnitGridSpec) {
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList>>();
  const untilHere = useUntilHere();
  const { postGridComplete } = usePostGridComplete({ resultPage: 'UnitGridResultScreen' });
  const { postGridClaimReward } = usePostGridClaimReward();

  const [isCombining, combine] = useOneAtATime(async (pairs: UnitGridPairs) => {
    const editionId = grid.edition.id;
    try {
      const gridStatusId = await postGridComplete({
        gridId: Number(grid.id),
        editionId,
        slots: getSlots(pairs, grid.slots),
      });
      await postGridClaimReward(gridStatusId);
      refreshGridsAndCards();
      await untilHere();
      navigation.replace('UnitGridResultScreen', { gridStatusId, editionId });
    } catch (failure) {
      AppLogger.error('Cards could not be combined', failure);
    }
  });
  useNoBackWhile(isCombining);
  return { isCombining, combine };
}
