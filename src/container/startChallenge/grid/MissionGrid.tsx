import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GridSpecialVossel, type useAttendanceOnboardingAnimation } from '@/container/gridSlots';
import type { AttendanceChallenge, AttendanceStage } from '@/domain/attendance';
import type { Vossel } from '@/domain/cards';
import { MissionSlot } from './MissionSlot';

interface MissionGridProps {
  challenge: AttendanceChallenge;
  currentStage?: AttendanceStage;
  /** The special card, once it is claimed. */
  claimedVossel?: Vossel;
  /** Of a mission's card into its slot. */
  flight: ReturnType<typeof useAttendanceOnboardingAnimation>;
  onMissionPress: (stage: AttendanceStage) => void;
  onRewardPress: () => void;
}

const CENTRE = -1;
/** The missions, in their order, around the special card. */
const ROWS = [
  [0, 1, 2],
  [3, CENTRE, 4],
  [5, 6, 7],
];

export function MissionGrid({
  challenge: { stages, reward },
  currentStage,
  claimedVossel,
  flight,
  onMissionPress,
  onRewardPress,
}: MissionGridProps) {
  const [slotWidth, setSlotWidth] = useState(0);
  const targetNumber = flight.animationTargetSlotNumber;

  const drawCentre = () => (
    <View key={CENTRE} style={styles.cell}>
      <GridSpecialVossel
        reward={claimedVossel}
        rewardOptionList={reward}
        isCompletedSlot={!currentStage}
        onRewardButtonPress={onRewardPress}
        isGridOnboarding
        onLayout={({ nativeEvent }) => setSlotWidth(nativeEvent.layout.width)}
      />
    </View>
  );

  const drawMission = (position: number) => {
    const stage = stages[position];
    if (!stage) return <View key={position} style={styles.cell} />;
    const isTarget = stage.number + 100 === targetNumber;
    // The next mission waits until the last one's card has landed.
    const isNext = stage === currentStage && !targetNumber;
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
    <View style={styles.grid}>
      {ROWS.map((row) => {
        const hasGlow = row.some((position) => currentStage && stages[position] === currentStage);
        return (
          <View key={row[0]} style={[styles.row, hasGlow && styles.glowing]}>
            {row.map((position) => (position === CENTRE ? drawCentre() : drawMission(position)))}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 8, paddingHorizontal: 60, paddingVertical: 24 },
  row: { flexDirection: 'row', alignSelf: 'center', gap: 8, width: '100%', maxWidth: 280 },
  glowing: { zIndex: -1 },
  cell: { flex: 1 },
});
