/*
 * Lays out the missions as slots around the special card and decides the state of each slot. A
 * slot is the target of a flying card, the next mission to press, or neither. The flight's target
 * number and the pending count both hold back the next mission, so no button shows before the last
 * one is settled. The special card's measured width sets the width for the slots.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GridBoard,
  GridSpecialVossel,
  GridType,
  type useAttendanceOnboardingAnimation,
} from '@/container/gridSlots';
import type { AttendanceChallenge, AttendanceStage } from '@/domain/attendance';
import type { Vossel } from '@/domain/cards';
import { MissionSlot } from './MissionSlot';

interface MissionGridProps {
  challenge: AttendanceChallenge;
  /**
   * Must be the very object from the challenge's stages: it is compared by identity and looked up
   * with indexOf, so a copy would be neither pressable nor found. Undefined means that no mission
   * is left, which marks the special slot as completed.
   */
  currentStage?: AttendanceStage;
  /** The fan has done the current mission, and the server doesn't know yet. */
  isBeingCounted: boolean;
  /** The special card, once it is claimed. */
  claimedVossel?: Vossel;
  /** Of a mission's card into its slot. */
  flight: ReturnType<typeof useAttendanceOnboardingAnimation>;
  onMissionPress: (stage: AttendanceStage) => void;
  onRewardPress: () => void;
}

/** The missions, in their order, around the special card. */
export function MissionGrid({
  challenge: { stages, reward },
  currentStage,
  isBeingCounted,
  claimedVossel,
  flight,
  onMissionPress,
  onRewardPress,
}: MissionGridProps) {
  // Stays 0 until the special card has been laid out, then goes to every slot.
  const [slotWidth, setSlotWidth] = useState(0);
  const targetNumber = flight.animationTargetSlotNumber;

  const drawMission = (position: number) => {
    const stage = stages[position];
    // A challenge with fewer missions than slots still gets a view here, so the other slots keep
    // their places.
    if (!stage) return <View key={position} />;
    // Slots are numbered from 100, so mission 3 is the target when the flight names 103.
    // MissionSlot adds the same 100, and the two must stay in step. A target is never pressable,
    // which matters because MissionSlot attaches the ref only when it gets no onPress.
    const isTarget = stage.number + 100 === targetNumber;
    // The next mission waits until the last one's card has landed.
    const isNext = stage === currentStage && !targetNumber && !isBeingCounted;
    return (
      <MissionSlot
        key={position}
        ref={isTarget ? flight.animationTargetSlotRef : undefined}
        stage={stage}
        isEmpty={isTarget && !flight.hasArrived}
        onPress={isNext ? () => onMissionPress(stage) : undefined}
        width={slotWidth}
      />
    );
  };

  return (
    <View style={styles.area}>
      <GridBoard
        slots={Array.from({ length: GridType.SQUARE }, (_, position) => drawMission(position))}
        reward={
          <GridSpecialVossel
            reward={claimedVossel}
            rewardOptionList={reward}
            isCompletedSlot={!currentStage}
            onRewardButtonPress={onRewardPress}
            isGridOnboarding
            onLayout={({ nativeEvent }) => setSlotWidth(nativeEvent.layout.width)}
          />
        }
        glowingSlot={currentStage && stages.indexOf(currentStage)}
        style={styles.board}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingHorizontal: 60, paddingVertical: 24 },
  board: { maxWidth: 280 },
});
