/*
 * Shows one card image at a time from the options, with an effect over it, and a closed card when
 * there is no image to show.
 */
import { StyleSheet, View } from 'react-native';
import { SlotEffect } from '@/container/gridSlots';
import { assets } from '@/design-system/assets';
import { ANIM_START_REWARD_EFFECT } from '@/design-system/assets/animations';
import { Picture } from '@/design-system/components/images';
import { widthRatioForVossel } from '@/design-system/tokens';
import type { RewardOption } from '@/domain/attendance';
import { useTurns } from '@/utils/useTurns';

/** Shows one after the other what the chosen member's card may be, or a closed card. */
export function RewardPreview({ options }: { options: readonly RewardOption[] }) {
  // An empty list has nothing at any position, so the image is undefined and the closed card
  // shows.
  const image = options[useTurns(options.length)]?.collectionImage;
  return (
    <View style={styles.card}>
      <Picture
        source={image || assets.IMAGE_SPIN_CARD}
        contentFit="contain"
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
      {image && <SlotEffect source={ANIM_START_REWARD_EFFECT} />}
    </View>
  );
}

/**
 * The height is what the column leaves, but at least 160, and the width follows from the ratio.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: 160,
    alignSelf: 'center',
    marginTop: 16,
    aspectRatio: widthRatioForVossel,
  },
});
