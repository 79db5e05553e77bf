/*
 * Fills the middle cell of an unfinished grid with three layers: the pictures of the possible
 * rewards, a light over them and a tag on top. The layers are drawn in the order in which they are
 * written. There is nothing to press here.
 */
import { StyleSheet, View } from 'react-native';
import {
  ANIM_GRID_REWARD_EFFECT,
  ANIM_START_REWARD_EFFECT,
} from '@/design-system/assets/animations';
import { Picture } from '@/design-system/components/images';
import { Tag } from '@/design-system/components/tag';
import type { RewardOption } from '@/domain/attendance';
import { useTurns } from '@/utils/useTurns';
import { SlotEffect } from './SlotEffect';
import { GRADIENT_SLOT_BORDER_RADIUS } from './slotStyle';

interface GridRewardsOptionButtonProps {
  rewardOptionList: readonly RewardOption[];
  isGridOnboarding: boolean;
}

/** Shows one after the other what an unfinished grid may give. */
export function GridRewardsOptionButton({
  rewardOptionList,
  isGridOnboarding,
}: GridRewardsOptionButtonProps) {
  // Options with a missing or empty picture drop out, so three options of which one has none give
  // two pictures to turn through.
  const images = rewardOptionList.flatMap(({ collectionImage }) => collectionImage || []);
  return (
    <View style={styles.cell}>
      {images.length > 0 && <ImagesInTurn key={images.join()} images={images} />}
      <SlotEffect source={isGridOnboarding ? ANIM_START_REWARD_EFFECT : ANIM_GRID_REWARD_EFFECT} />
      <Tag text="Reward" containerStyle={styles.tag} />
    </View>
  );
}

/**
 * A component of its own, because its hook may only run when there is at least one picture. The
 * key at its use is made of the pictures, so another list mounts it anew, and no turn counted for
 * a longer list is left over.
 */
const ImagesInTurn = ({ images }: { images: string[] }) => (
  <Picture
    source={images[useTurns(images.length)]}
    contentFit="contain"
    accessibilityLabel=""
    style={styles.image}
  />
);

const styles = StyleSheet.create({
  cell: { flex: 1 },
  image: {
    ...StyleSheet.absoluteFill,
    borderRadius: GRADIENT_SLOT_BORDER_RADIUS,
    transform: [{ scale: 0.99 }],
  },
  tag: { position: 'absolute', top: 4, left: 4 },
});
