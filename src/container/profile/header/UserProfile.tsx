import { StyleSheet, Text, View } from 'react-native';
import { ProfileImage } from '@/design-system/components/images';
import { tavioTypography } from '@/design-system/tokens';
import type { UserProfileData } from '@/domain/user';
import { HistoryButton } from './HistoryButton';
import { UserProfileIntroduction } from './UserProfileIntroduction';

interface UserProfileProps {
  profile: UserProfileData;
  isMyProfile: boolean;
  /** The owner hides what they have done from others. */
  isPrivate?: boolean;
  /** Whose history opens; left out, the signed-in user's. */
  userId?: number;
}

/** Who a profile belongs to. */
export function UserProfile({ profile, isMyProfile, isPrivate = false, userId }: UserProfileProps) {
  const { profileImageUrl, nickname } = profile;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <ProfileImage url={profileImageUrl} size={44} />
        <Text role="heading" style={styles.nickname}>
          {nickname}
        </Text>
        {(isMyProfile || !isPrivate) && <HistoryButton isLocked={isPrivate} userId={userId} />}
      </View>
      <UserProfileIntroduction
        isMyProfile={isMyProfile}
        fandomName={profile.fandomName ?? ''}
        followDurationDays={profile.followDurationDays ?? 0}
        currentStreak={profile.currentStreak ?? 0}
        statusMessage={profile.statusMessage ?? ''}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 16, paddingHorizontal: 16, paddingTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // A browser would let a name without a blank run out of the row.
  nickname: { ...tavioTypography.LargetitleSB24, flex: 1, minWidth: 0 },
});
