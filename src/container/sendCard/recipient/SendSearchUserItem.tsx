/*
 * Draws one row of a recipient list: a check circle, the person's thumbnail and their nickname.
 * The row keeps no state of its own; the caller says whether it is chosen and changes that when
 * the circle is pressed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { UserThumbnail } from '@/container/userSearch';
import { CheckCircleIcon, CheckedCircleIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Me } from '@/domain/user';

interface SendSearchUserItemProps {
  user: Me;
  isChosen: boolean;
  /**
   * Gets no argument, so the caller has to bind the user, and it decides whether a second press
   * takes the choice back.
   */
  onPressCheck: () => void;
}

/** Somebody to whom a card can be sent. */
export function SendSearchUserItem({ user, isChosen, onPressCheck }: SendSearchUserItemProps) {
  return (
    <View style={styles.row}>
      <Pressable
        role="checkbox"
        aria-checked={isChosen}
        aria-label={user.nickname}
        onPress={onPressCheck}
        style={styles.check}
      >
        {isChosen ? (
          <CheckedCircleIcon color={tavioColors.Violet500} />
        ) : (
          <CheckCircleIcon color={tavioColors.Mono500} />
        )}
      </Pressable>
      <UserThumbnail user={user} />
      <Text style={styles.nickname}>{user.nickname}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  check: { padding: 8 },
  nickname: { ...tavioTypography.BodyR16, flex: 1, marginLeft: 4, color: tavioColors.Mono300 },
});
