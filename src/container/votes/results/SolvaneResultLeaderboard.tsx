/*
 * Lists the contributors in the order given, with rank, name and amount, and renders nothing for
 * an empty list. The fan's own data is read only to decide which names can be pressed; a press
 * then goes to onPressUser with that row's user id.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useGetMe } from '@/data';
import { DarkSubtitleContainer } from '@/design-system/components';
import { TALLER_TOUCH_AREA } from '@/design-system/theme';
import { colors, typography } from '@/design-system/tokens';
import type { SolvaneInfo } from '@/domain/votes';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';

interface SolvaneResultLeaderboardProps {
  leaderboard: SolvaneInfo['leaderboard'];
  /** Of others only: the fan's own name leads nowhere. */
  onPressUser: (userId: number) => void;
}

/** Who has given the most. */
export function SolvaneResultLeaderboard({
  leaderboard,
  onPressUser,
}: SolvaneResultLeaderboardProps) {
  const { t } = useTranslation();
  const { meData } = useGetMe();
  // Must stay below the hooks, since React needs the same hooks to run in each render.
  if (leaderboard.length === 0) return null;
  return (
    <View style={styles.block}>
      <DarkSubtitleContainer text={t('SOLVANE_RESULT_CONTRIBUTORS')} />
      <View role="list">
        {leaderboard.map(({ rank, nickname, totalVunoUsed, userId }, index) => {
          // Goes by position, not by rank: if two fans share rank 1, only the upper one is
          // highlighted. For the others this is false, which a style array ignores.
          const accent = index === 0 && styles.accent;
          // With a fan whose id is 7, a row with userId 12 becomes a link and a row with 7 stays
          // plain text. A userId that is no integer, such as null, gives no link, and neither does
          // any row as long as meData is absent.
          const hasProfile = Number.isSafeInteger(userId) && meData && userId !== meData.id;
          return (
            <View key={index} role="listitem" style={[styles.row, index === 0 && styles.firstRow]}>
              <Text style={[styles.rank, accent]}>{rank}</Text>
              <Pressable
                role={hasProfile ? 'link' : undefined}
                disabled={!hasProfile}
                hitSlop={TALLER_TOUCH_AREA}
                onPress={() => onPressUser(userId)}
                style={styles.name}
              >
                <Text numberOfLines={1} style={[styles.nickname, accent]}>
                  {nickname}
                </Text>
              </Pressable>
              <Text style={styles.amount}>
                {`${formatNumbersOnlyWithComma(totalVunoUsed)} VUNO`}
              </Text>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The name takes the width left between rank and amount, so a long one is cut to a single line and
 * does not push the amount out.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 52,
    marginHorizontal: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  firstRow: { backgroundColor: colors.mono750 },
  rank: { ...typography.title_4, minWidth: 20, color: colors.mono400 },
  name: { flex: 1, alignItems: 'flex-start' },
  nickname: { ...typography.subtitle_2, color: colors.tavioWhite },
  accent: { color: colors.violet300 },
  amount: { ...typography.title_4, color: colors.mono200 },
});
