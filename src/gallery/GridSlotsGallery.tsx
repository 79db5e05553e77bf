import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AnimatedRewardSlotBackground,
  AttendanceOnboardingChallengeButton,
  CardFlight,
  GridSlotItem,
  GridSpecialVossel,
  GridVosselItem,
  useGridRewardDialog,
  type WindowLayout,
} from '@/container/gridSlots';
import { assets } from '@/design-system/assets';
import { SolidButton } from '@/design-system/components/buttons';
import { SnackbarBanner } from '@/design-system/components/snackbarBanner';
import { Tag } from '@/design-system/components/tag';
import { PinnedIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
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

const Row = ({ children }: { children: ReactNode[] }) => (
  <View style={styles.row}>
    {children.map((child, at) => (
      <View key={at} style={styles.cell}>
        {child}
      </View>
    ))}
  </View>
);

/** The end of the Start challenge's grid and that of a special grid. */
function Flights() {
  const slots = useRef<(View | null)[]>([]);
  const [flight, setFlight] = useState<{ to: number; layout: WindowLayout }>();
  const [filled, setFilled] = useState<number>();

  const flyTo = (to: number) => {
    setFilled(undefined);
    slots.current[to]?.measureInWindow((pageX, pageY, width, height) =>
      setFlight({ to, layout: { pageX, pageY, width, height } }),
    );
  };

  return (
    <>
      <Row>
        {[101, 102, 103].map((slotNumber, at) => (
          <View
            key={slotNumber}
            ref={(slot) => {
              slots.current[at] = slot;
            }}
          >
            {filled === at ? (
              <GridVosselItem slotNumber={slotNumber} vossel={first} seasonColor={Mono500} />
            ) : (
              <GridSlotItem slotNumber={slotNumber} seasonColor={Mono500} />
            )}
          </View>
        ))}
      </Row>
      <View style={styles.buttons}>
        <SolidButton text="Fly to 101" size="H44" color="Secondary" onPress={() => flyTo(0)} />
        <SolidButton
          text="Covering the page"
          size="H44"
          color="Secondary"
          onPress={() => flyTo(2)}
        />
      </View>
      {flight && (
        <CardFlight
          imageUrl={first.frontImage}
          targetLayout={flight.layout}
          coversPage={flight.to === 2}
          onArrival={() => setFilled(flight.to)}
          onAnimationComplete={() => setFlight(undefined)}
        />
      )}
    </>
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
        <Row>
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
  { title: 'A card flies into its slot', Example: Flights },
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
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
