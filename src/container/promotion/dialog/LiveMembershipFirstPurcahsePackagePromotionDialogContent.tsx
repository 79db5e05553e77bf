/*
 * Fills the body of the first-purchase dialog with a picture and, under it, a countdown to the
 * promotion's end. The end date goes straight through to the timer, so no time is tracked here.
 */
import { Image, StyleSheet, View } from 'react-native';
import { IMAGE_LIVE_MEMBERSHIP_FIRST_PURCHASE_PACKAGE_DIALOG } from '@/design-system/assets/images';
import { LiveMembershipPromotionTimer } from '../LiveMembershipPromotionTimer';

interface Props {
  promotionEndDate: Date;
}

export const LiveMembershipFirstPurcahsePackagePromotionDialogContent = ({
  promotionEndDate,
}: Props) => (
  <View>
    <View style={styles.frame}>
      <Image
        source={IMAGE_LIVE_MEMBERSHIP_FIRST_PURCHASE_PACKAGE_DIALOG}
        alt=""
        resizeMode="contain"
        style={styles.picture}
      />
    </View>
    <LiveMembershipPromotionTimer endTime={promotionEndDate} containerStyle={styles.timer} />
  </View>
);

/**
 * The picture's height follows from its width: at the frame's full 280 points it is 191 high, and
 * a narrower dialog shrinks both.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', width: '100%', maxWidth: 280 },
  picture: { width: '100%', height: 'auto', aspectRatio: 280 / 191 },
  /** Over the dialog's own margins. */
  timer: { marginHorizontal: -16 },
});
