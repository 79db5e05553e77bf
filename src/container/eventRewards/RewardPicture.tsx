/*
 * Draws the picture of a reward in a bordered frame and, when isClaimed is set, a dark layer with
 * a text over it. The small cell and the large view both use it, so a claimed reward looks the
 * same in either.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { Picture } from '@/design-system/components/images';
import { colors, typography, widthRatioForVossel } from '@/design-system/tokens';
import type { EventRewardClaimItem } from '@/domain/eventRewards';

/** The card of a reward, dark once it has been asked for. */
export function RewardPicture({ data }: { data: EventRewardClaimItem }) {
  const { t } = useTranslation();
  // The layer comes after the picture and therefore lies on top of it. The empty label keeps the
  // picture from being read out beside the title that its users show.
  return (
    <View style={styles.frame}>
      <Picture
        source={data.thumbnailImage}
        recyclingKey={data.thumbnailImage}
        placeholder={assets.IMAGE_VOSSEL_PLACEHOLDER}
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
      {data.isClaimed && (
        <View style={styles.claimed}>
          <Text style={styles.claimedText}>{t('CLAIM_VOSSEL_DONE')}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The frame takes its parent's width and gets its height from the ratio. Without overflow hidden
 * the picture would stick out at the round corners.
 */
const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    width: '100%',
    aspectRatio: widthRatioForVossel,
    borderWidth: 1,
    borderColor: colors.mono750,
    borderRadius: 8,
  },
  claimed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(8, 9, 10, 0.8)',
  },
  claimedText: {
    ...typography.subtitle_3,
    color: colors.tavioWhite,
    opacity: 0.5,
    textAlign: 'center',
  },
});
