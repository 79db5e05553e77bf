import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AnimatedRewardSlotBackground,
  AttendanceOnboardingChallengeButton,
  AttendanceRewardSelectCardAnimation,
  CardFlight,
  GridSlotItem,
  GridSpecialVossel,
  GridVosselItem,
  useAttendanceOnboardingAnimation,
  useGridRewardDialog,
  type WindowLayout,
} from '@/container/gridSlots';
import { assets } from '@/design-system/assets';
import { SolidButton } from '@/design-system/components/buttons';
import { SnackbarBanner } from '@/design-system/components/snackbarBanner';
import { Tag } from '@/design-system/components/tag';
import { PinnedIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { AttendanceStage } from '@/domain/attendance';
import { card } from './card';
import type { Example } from './example';

const { Mono500, Violet400 } = tavioColors;
const CELL_WIDTH = 75;

const first = card('vellora', 'Aurora01', 'Mireth', '101D', 'First');
const second = card('vellora', 'Aurora01', 'Mireth', '102D', 'First');
const special = card('vellora', 'Mirage01', 'Mireth', '201D', 'Special');
const rewardOptionList = [special, first, second].map(({ frontImage }) => ({
  collectionImage: frontImage,
}));
const doNothing = () => {};

const Row = ({ children, glowAt }: { children: ReactNode[]; glowAt?: number }) => (
  <View style={[styles.row, glowAt !== undefined && styles.behind]}>
    {children.map((child, at) => (
      <View key={at} style={[styles.cell, at === glowAt && styles.behind]}>
        {child}
      </View>
    ))}
  </View>
);

const missions = ['Class', 'Photo', 'Vote'].map((name, at): AttendanceStage => ({
  name,
  number: at + 1,
  completed: true,
  reward: { collections: [{ collectionNo: `10${at + 1}D` }] },
  claimedVossel: { ...first, collectionThumbnail: first.frontImage },
}));

function MissionReward() {
  const [done, setDone] = useState<string>();
  const {
    isAnimationVisible,
    hasArrived,
    animationTargetSlotNumber,
    animationTargetSlotRef,
    animationTargetSlotLayout,
    animationTargetThumbnail,
    handleArrival,
    handleAnimationComplete,
  } = useAttendanceOnboardingAnimation({
    rewardAnimationStageName: done,
    stages: missions,
    refetch: doNothing,
  });

  return (
    <>
      <Row>
        {missions.map(({ number }) => {
          const slotNumber = number + 100;
          const isTarget = slotNumber === animationTargetSlotNumber;
          return (
            <View key={number} ref={isTarget ? animationTargetSlotRef : undefined}>
              {isTarget && !hasArrived ? (
                <GridSlotItem slotNumber={slotNumber} seasonColor={Mono500} />
              ) : (
                <GridVosselItem slotNumber={slotNumber} vossel={first} seasonColor={Mono500} />
              )}
            </View>
          );
        })}
      </Row>
      <View style={styles.buttons}>
        {missions.map(({ name }) => (
          <SolidButton
            key={name}
            text={name}
            size="H44"
            color="Secondary"
            onPress={() => setDone(name)}
          />
        ))}
      </View>
      <AttendanceRewardSelectCardAnimation
        visible={isAnimationVisible}
        targetLayout={animationTargetSlotLayout}
        imageUrl={animationTargetThumbnail}
        onArrival={handleArrival}
        onAnimationComplete={handleAnimationComplete}
      />
    </>
  );
}

function FlightOverPage() {
  const slot = useRef<View>(null);
  const [target, setTarget] = useState<WindowLayout>();
  const fly = () =>
    slot.current?.measureInWindow((pageX, pageY, width, height) =>
      setTarget({ pageX, pageY, width, height }),
    );

  return (
    <View style={styles.buttons}>
      <View ref={slot} style={styles.cell}>
        <GridSlotItem slotNumber={201} seasonColor={Violet400} />
      </View>
      <SolidButton text="Fly" size="H44" color="Secondary" onPress={fly} />
      {target && (
        <CardFlight
          coversPage
          turnsLeft={false}
          imageUrl={first.frontImage}
          targetLayout={target}
          onAnimationComplete={() => setTarget(undefined)}
        />
      )}
    </View>
  );
}

function RewardDialog() {
  const { openGridRewardDialog } = useGridRewardDialog();
  return (
    <View style={styles.buttons}>
      <SolidButton
        text="Open"
        size="H44"
        color="Secondary"
        onPress={() => openGridRewardDialog({ reward: special, onConfirm: doNothing })}
      />
    </View>
  );
}

export const examples: Example[] = [
  {
    title: 'A grid under way',
    Example: () => (
      <View style={styles.grid}>
        <Row glowAt={1}>
          <GridVosselItem slotNumber={101} vossel={first} seasonColor={Mono500} />
          <>
            <AnimatedRewardSlotBackground slotWidth={CELL_WIDTH} />
            <AttendanceOnboardingChallengeButton
              slotNumber={102}
              slotTitle="Class"
              onPress={doNothing}
            />
          </>
          <GridSlotItem slotNumber={103} seasonColor={Mono500} />
        </Row>
        <Row>
          <GridSlotItem slotNumber={104} seasonColor={Violet400} />
          <GridSpecialVossel
            isGridOnboarding
            isCompletedSlot={false}
            rewardOptionList={rewardOptionList}
            onRewardButtonPress={doNothing}
          />
          <GridSlotItem slotNumber={0} seasonColor={Mono500} />
        </Row>
      </View>
    ),
  },
  {
    title: 'The middle of a special grid: what it may give, to claim, claimed',
    Example: () => (
      <View style={styles.grid}>
        <Row>
          <GridSpecialVossel
            isCompletedSlot={false}
            rewardOptionList={rewardOptionList}
            onRewardButtonPress={doNothing}
          />
          <GridSpecialVossel isCompletedSlot onRewardButtonPress={doNothing} />
          <GridSpecialVossel isCompletedSlot reward={special} onRewardButtonPress={doNothing} />
        </Row>
      </View>
    ),
  },
  { title: 'The reward of a mission flies into its slot', Example: MissionReward },
  { title: 'A flight that keeps touches from the page', Example: FlightOverPage },
  { title: 'Reward dialog', Example: RewardDialog },
  {
    title: 'Banners',
    Example: () => (
      <>
        <SnackbarBanner
          message="ATTENDANCE_GRID_ONBOARDING_IN_PROGRESS_BANNER"
          iconSource={assets.IMAGE_GRID_TEXT}
          onPress={doNothing}
          onClose={doNothing}
        />
        <SnackbarBanner
          message="A long message: it takes <strong>as many lines</strong> as it needs, and the cross keeps its place."
          onPress={doNothing}
          onClose={doNothing}
        />
      </>
    ),
  },
  {
    title: 'Tags',
    Example: () => (
      <View style={styles.buttons}>
        <Tag text="Red" color="Red" size="H28" />
        <Tag text="Violet" size="H28" iconLeft={<PinnedIcon width={16} />} />
        <Tag text="Mono" color="Mono" size="H24" iconRight={<PinnedIcon width={14} />} />
        <Tag text="Mono600" color="Mono600" size="H24" />
        <Tag text="Reward" />
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  grid: { gap: 8, paddingVertical: 24 },
  row: { flexDirection: 'row', alignSelf: 'center', gap: 8 },
  cell: { width: CELL_WIDTH },
  behind: { zIndex: -1 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
