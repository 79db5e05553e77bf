/*
 * Draws one member's grid from what useMemberGridViewModel returns: the header, the board with the
 * reward in its middle, and the layers over them. A press on a filled slot goes to the view model,
 * and the picker is open for as long as that reports a pickedSlot. The reward's button starts the
 * claim there too, and isClaiming covers the page with a loading view. The only state kept here is
 * the reward's width, which travels from its layout to the animated background.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  AnimatedRewardSlotBackground,
  GridBoard,
  GridSlotItem,
  GridSpecialVossel,
  GridVosselItem,
} from '@/container/gridSlots';
import { TavioLoading } from '@/design-system/overlays/loading';
import { gridArea } from './gridArea';
import { GridDetailSkeleton } from './GridDetailSkeleton';
import { PureGridHeader } from './GridHeader';
import { GridTooltip } from './GridTooltip';
import { SlotCardPicker } from './picker/SlotCardPicker';
import { useMemberGridViewModel, type MemberGridProps } from './useMemberGridViewModel';

interface Props extends MemberGridProps {
  seasonColor: string;
  /** Whether the fan has completed a grid before. */
  isExperienced: boolean;
}

/** The slots of a member's grid, and in their middle its reward. */
export function MemberGrid({ seasonColor, isExperienced, ...props }: Props) {
  const { grid } = props;
  const page = useMemberGridViewModel(props);
  const { progress, pickedSlot } = page;
  // Stays 0 until the reward is first laid out. The animated background is then sized by it, and
  // comes before the board in the tree so that it lies beneath.
  const [rewardWidth, setRewardWidth] = useState(0);

  // The skeleton gets as many slots as the real grid, so six slots wait behind six blanks. Below
  // this line progress is known to exist.
  if (!progress || page.isLoading) return <GridDetailSkeleton slotType={grid.slots.length} />;
  // Only slots that hold a card get the press handler, so the picker swaps cards and never fills
  // an empty slot. The tip, the picker and the loading view stand beside the ScrollView and not in
  // it, so they stay put when the board scrolls.
  return (
    <>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <PureGridHeader ownedRewardVosselCount={progress.ownedRewardVosselCount} />
        <View style={gridArea.area}>
          {!page.isComplete && <AnimatedRewardSlotBackground slotWidth={rewardWidth} />}
          <GridBoard
            slots={progress.slots.map(({ no, preferredVossel: card }) =>
              card ? (
                <GridVosselItem
                  key={no}
                  slotNumber={no}
                  vossel={card}
                  seasonColor={seasonColor}
                  onGridSlotItemPressed={page.onSlotPress}
                />
              ) : (
                <GridSlotItem key={no} slotNumber={no} seasonColor={seasonColor} />
              ),
            )}
            reward={
              <GridSpecialVossel
                reward={progress.reward}
                rewardOptionList={grid.reward}
                isCompletedSlot={page.isComplete}
                onRewardButtonPress={page.onClaimPress}
                onLayout={({ nativeEvent }) => setRewardWidth(nativeEvent.layout.width)}
              />
            }
            style={gridArea.board}
          />
        </View>
      </ScrollView>
      {isExperienced && <GridTooltip />}
      {pickedSlot && (
        <SlotCardPicker
          collection={pickedSlot.collection}
          member={grid.value}
          current={pickedSlot.card}
          onConfirm={page.onCardConfirm}
          onClose={page.onPickerClose}
        />
      )}
      {page.isClaiming && <TavioLoading isDelay={false} />}
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
