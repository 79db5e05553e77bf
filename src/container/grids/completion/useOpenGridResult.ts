import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MainStackParamList } from '@/navigation/main/params';
import { unclaimedRewards, type UnclaimedReward } from './unclaimedRewards';

type CompletedGrid = UnclaimedReward & { gridStatusId: number | string };

/** Shows what came of a completed grid in place of the page. */
export function useOpenGridResult() {
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList>>();
  return (grid: CompletedGrid): void => {
    void unclaimedRewards.take(grid);
    const { resultPage, gridStatusId, editionId } = grid;
    // A unit grid names its edition as text, unlike all other pages.
    navigation.replace(resultPage, { gridStatusId, editionId: Number(editionId) });
  };
}
