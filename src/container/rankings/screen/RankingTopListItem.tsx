/*
 * Draws one row of the first places: number, picture with nickname, and figure. The row stands out
 * if it is the signed-in user's, and picture and name open the profile if they are somebody
 * else's. The two questions are settled separately: isMyRank comes with the item, while the press
 * depends on comparing ids here.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import { ProfileImage } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';
import type { TopRankItem } from '../data/useGetTopRank';

/** One of the first places. It leads to the profile of whoever has it. */
export function RankingTopListItem({ item }: { item: TopRankItem }) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { meData } = useGetMe();
  const { isMyRank, rankNumber, rankData, user } = item;
  const { userId, nickname, profileImageUrl } = user;
  // Both ids have to be known. With the user's id 9, a row with id 7 can be pressed, one with id 9
  // cannot, nor can one without an id or any row while meData is still undefined.
  const isSomebodyElse = userId !== undefined && meData !== undefined && userId !== meData.id;
  // Either the highlight style or false, which React Native skips in a style list.
  const mine = isMyRank && styles.mine;

  const openProfile = () => {
    // The button is already disabled without an id; this check also narrows the type to the number
    // that the route needs.
    if (userId === undefined) return;
    navigation.navigate('OtherUserProfileScreen', { userId });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_USER_PROFILE, { path: 'ranking' });
  };

  return (
    <View style={[styles.row, isMyRank && styles.myRow]}>
      <Text style={[styles.rank, mine]}>{rankNumber}</Text>
      <Pressable
        role="button"
        disabled={!isSomebodyElse}
        onPress={openProfile}
        style={styles.person}
      >
        <ProfileImage url={profileImageUrl} size={40} />
        <Text numberOfLines={1} style={[styles.nickname, mine]}>
          {nickname}
        </Text>
      </Pressable>
      <Text style={[styles.figure, mine]}>{rankData}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  myRow: { backgroundColor: tavioColors.Mono800 },
  rank: { ...tavioTypography.BodyM14, width: 16, textAlign: 'center' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  nickname: { ...tavioTypography.BodyM16, flexShrink: 1 },
  figure: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
  mine: { color: tavioColors.Violet300 },
});
