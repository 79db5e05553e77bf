import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  AnimatedRewardSlotBackground,
  AttendanceOnboardingChallengeButton,
  GridSlotItem,
  GridVosselItem,
} from '@/container/gridSlots';
import { tavioColors } from '@/design-system/tokens';
import type { AttendanceStage } from '@/domain/attendance';
import { getPreferredVosselFromClaimed } from './getPreferredVosselFromClaimed';

interface MissionSlotProps {
  ref?: Ref<View>;
  stage: AttendanceStage;
  /** The mission's card is still on its way here. */
  isEmpty: boolean;
  /** The mission is next: called when the fan wants to do it. */
  onPress?: () => void;
  /** Of every slot of the grid. */
  width: number;
}

/** A mission in the grid: its card, the button that begins it, or just its number. */
export function MissionSlot({ ref, stage, isEmpty, onPress, width }: MissionSlotProps) {
  const slotNumber = stage.number + 100;
  const vossel = getPreferredVosselFromClaimed(stage);
  const seasonColor = tavioColors.Mono500;

  if (onPress) {
    return (
      <Animated.View style={styles.next}>
        <AnimatedRewardSlotBackground slotWidth={width} />
        <AttendanceOnboardingChallengeButton
          slotNumber={slotNumber}
          slotTitle={stage.name}
          onPress={onPress}
        />
      </Animated.View>
    );
  }
  return (
    <View ref={ref} collapsable={false}>
      {vossel && !isEmpty ? (
        <GridVosselItem slotNumber={slotNumber} vossel={vossel} seasonColor={seasonColor} />
      ) : (
        <GridSlotItem slotNumber={slotNumber} seasonColor={seasonColor} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  next: { animationName: { from: { opacity: 0 } }, animationDuration: 300 },
});
