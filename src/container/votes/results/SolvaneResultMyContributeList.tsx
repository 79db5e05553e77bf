/*
 * Flattens the fan's votes, which are grouped by poll, into one list of rows with the choice, the
 * amount and the date. A single vote shows a picture beside each choice, while a combination shows
 * the title of the poll, looked up by its id. A fan who has spent nothing gets a placeholder image
 * instead.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { URIImageLoader } from '@/design-system/components/images';
import { colors, typography } from '@/design-system/tokens';
import { PollType, type SolvaneInfo, type SolvaneStatus } from '@/domain/votes';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { formatStringDate } from '@/utils/time/dateFormat';

interface SolvaneResultMyContributeListProps {
  solvanePolls: SolvaneInfo['polls'];
  pollType: string;
  myVoteStatus: SolvaneStatus;
}

/** Every vote that the fan has cast, poll after poll. */
export function SolvaneResultMyContributeList({
  solvanePolls,
  pollType,
  myVoteStatus: { totalVunoUsed, voteStatuses },
}: SolvaneResultMyContributeListProps) {
  // Only a total of exactly 0 leads to the placeholder. With another total and no voteStatuses the
  // list is simply empty.
  if (totalVunoUsed === 0) return <NoVotes />;
  const isSingle = pollType === PollType.SINGLE;
  // Needed because a vote status carries the poll's id but its title is read from the polls.
  const titleOf = (pollId: number) =>
    solvanePolls.find(({ id }) => id === pollId)?.title ?? 'no title found';

  // The index starts again at 0 for each poll, so the key needs the poll's id as well. The space
  // keeps them apart: poll 1 at index 11 and poll 11 at index 1 would both be "111" without it.
  return (
    <View role="list">
      {(voteStatuses ?? []).flatMap(({ pollId, votes }) =>
        votes.map(({ voteTo, voteImageUrl, vunoUsed, at }, index) => (
          <View key={`${pollId} ${index}`} role="listitem" style={styles.row}>
            {isSingle && (
              <URIImageLoader uri={voteImageUrl} width={40} height={40} style={styles.picture} />
            )}
            <View style={styles.choice}>
              <Text numberOfLines={1} style={styles.name}>
                {voteTo}
              </Text>
              {!isSingle && (
                <Text numberOfLines={1} style={styles.detail}>
                  {titleOf(pollId)}
                </Text>
              )}
            </View>
            <View style={styles.given}>
              <Text style={styles.amount}>{`${formatNumbersOnlyWithComma(vunoUsed)} VUNO`}</Text>
              <Text style={styles.detail}>{formatStringDate(at)}</Text>
            </View>
          </View>
        )),
      )}
    </View>
  );
}

/**
 * Every language but Korean, an unresolved one included, gets the general image. The label gives
 * screen readers the message in words.
 */
function NoVotes() {
  const { t, i18n } = useTranslation();
  return (
    <Image
      source={
        i18n.resolvedLanguage === 'ko'
          ? assets.IMAGE_MY_VOTING_RECORD_PLACEHOLDER_KO
          : assets.IMAGE_MY_VOTING_RECORD_PLACEHOLDER
      }
      aria-label={t('SOLVANE_MY_CONTRIBUTE_EMPTY')}
      style={styles.noVotes}
    />
  );
}

/**
 * The placeholder is 335 wide where there is room. In a parent 360 wide, 90% is 324, and that
 * limit wins.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 84,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.mono800,
  },
  picture: { borderRadius: 8 },
  choice: { flex: 1, gap: 4 },
  name: { ...typography.title_4, color: colors.tavioWhite },
  detail: { ...typography.paragraph_3, color: colors.mono400 },
  given: { alignItems: 'flex-end', gap: 4 },
  amount: { ...typography.title_4, color: colors.violet300 },
  noVotes: { alignSelf: 'center', width: 335, maxWidth: '90%', height: 208 },
});
