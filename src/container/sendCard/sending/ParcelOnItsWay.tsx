/*
 * Draws the card on the left, an arrow, and the recipient with their nickname on the right. Its
 * props are the two halves of a parcel, so a parcel can be spread into it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { UserThumbnail } from '@/container/userSearch';
import { TavioVosselThumbnail } from '@/design-system/cards';
import { ChevronRightIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Parcel } from './useSending';

/** Which card is going to whom. */
export function ParcelOnItsWay({ vossel, recipient }: Parcel) {
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <View style={styles.card}>
          <TavioVosselThumbnail vossel={vossel} />
        </View>
      </View>
      <ChevronRightIcon color={tavioColors.Mono400} />
      <View style={styles.side}>
        <UserThumbnail user={recipient} size={56} />
        <Text numberOfLines={2} style={styles.nickname}>
          {recipient.nickname}
        </Text>
      </View>
    </View>
  );
}

/**
 * Both sides are 104 wide, which keeps the arrow midway however long the nickname is; the name
 * wraps and is cut after two lines.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  side: { width: 104, alignItems: 'center', gap: 8 },
  card: { width: 72 },
  nickname: { ...tavioTypography.BodyM14, textAlign: 'center' },
});
