import { View, type LayoutChangeEvent } from 'react-native';
import { TavioVosselFront } from '@/design-system/cards';
import type { RewardOption } from '@/domain/attendance';
import type { Vossel } from '@/domain/cards';
import { GridRewardButton } from './GridRewardButton';
import { GridRewardsOptionButton } from './GridRewardsOptionButton';
import { slotBox } from './slotStyle';

interface GridSpecialVosselProps {
  /** The card that the grid has given. */
  reward?: Vossel;
  rewardOptionList?: readonly RewardOption[];
  /** Whether every slot is done, so that the reward can be claimed. */
  isCompletedSlot: boolean;
  onRewardButtonPress: () => void;
  /** For the grid of the Start challenge. */
  isGridOnboarding?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The middle of a grid: what it may give, then the button that claims it, then the card itself. */
export function GridSpecialVossel({
  reward,
  rewardOptionList = [],
  isCompletedSlot,
  onRewardButtonPress,
  isGridOnboarding = false,
  onLayout,
}: GridSpecialVosselProps) {
  return (
    <View onLayout={onLayout} style={slotBox}>
      {reward ? (
        <TavioVosselFront vossel={reward} />
      ) : isCompletedSlot ? (
        <GridRewardButton onPress={onRewardButtonPress} />
      ) : (
        <GridRewardsOptionButton
          rewardOptionList={rewardOptionList}
          isGridOnboarding={isGridOnboarding}
        />
      )}
    </View>
  );
}
