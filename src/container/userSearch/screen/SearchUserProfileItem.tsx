/*
 * Draws one row of a user list: picture and nickname form one button that opens the user, and a
 * second button for removal appears only when `onDelete` is given.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CloseIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Me } from '@/domain/user';
import { UserThumbnail } from '../UserThumbnail';

interface SearchUserProfileItemProps {
  item: Me;
  onOpen: (user: Me) => void;
  /** Only for users who were opened before. */
  onDelete?: (userId: number) => void;
}

/** A user who was found, or opened before and can be taken off the list. */
export function SearchUserProfileItem({ item, onOpen, onDelete }: SearchUserProfileItemProps) {
  const { t } = useTranslation();
  // The two buttons are siblings, not nested, so a press on the cross doesn't also open the user.
  // The cross has no text, so its label names the user it removes.
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        onPress={() => onOpen(item)}
        style={({ pressed }) => [styles.user, pressed && styles.pressed]}
      >
        <UserThumbnail user={item} />
        <Text numberOfLines={1} style={styles.nickname}>
          {item.nickname}
        </Text>
      </Pressable>
      {onDelete && (
        <Pressable
          role="button"
          aria-label={t('REMOVE', { subject: item.nickname })}
          onPress={() => onDelete(item.id)}
          style={styles.delete}
        >
          <CloseIcon width={16} color={tavioColors.Mono500} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * `flex: 1` on `user` pushes the cross to the right edge, and on `nickname` it makes a long name
 * end in an ellipsis instead of pushing the cross out. The padding of 10 around the icon of 16
 * gives a touch area of 36.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  user: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
  },
  pressed: { backgroundColor: tavioColors.Mono750 },
  nickname: { ...tavioTypography.BodyR16, flex: 1, color: tavioColors.Mono300 },
  delete: { padding: 10 },
});
