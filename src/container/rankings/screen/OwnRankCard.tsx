/*
 * Draws the card with the fan's nickname, place and figure, and below a line the two neighbouring
 * places side by side. The three places arrive as finished texts, so nothing is calculated or
 * formatted here; only the nickname is read, from the signed-in user. Both halves go through
 * Neighbour, which differs only by title, texts and colour.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSuspenseGetMe } from '@/data';
import { tavioColors, tavioTypography, type TavioColor } from '@/design-system/tokens';
import type { RankTexts } from './useRelativeRank';

/**
 * All three are required, so the caller has to supply texts even where there is no neighbour.
 */
interface OwnRankCardProps {
  above: RankTexts;
  current: RankTexts;
  below: RankTexts;
}

/** Where the fan stands, and what is missing to the next place. */
export function OwnRankCard({ above, current, below }: OwnRankCardProps) {
  const { t } = useTranslation();
  // Suspends until the user is known, so the card needs a Suspense boundary above it.
  const { nickname } = useSuspenseGetMe().meData;
  return (
    <View style={styles.card}>
      <Text numberOfLines={1} style={styles.nickname}>
        {nickname}
      </Text>
      <Text style={tavioTypography.TitleSB20}>{current.rankNumberString}</Text>
      <Text style={styles.figure}>{current.rankDataString}</Text>
      <View style={styles.line} />
      <View style={styles.halves}>
        <Neighbour
          title={t('ACTIVITY_RANKING_DETAIL_MY_RANKING_ABOVE')}
          rank={above}
          color="Red500"
        />
        <Neighbour
          title={t('ACTIVITY_RANKING_DETAIL_MY_RANKING_BELOW')}
          rank={below}
          color="PointBlue"
        />
      </View>
    </View>
  );
}

interface NeighbourProps {
  title: string;
  rank: RankTexts;
  /**
   * The name of a colour token, not a colour value: Neighbour looks it up in tavioColors, so
   * 'Red500' becomes tavioColors.Red500.
   */
  color: TavioColor;
}

const Neighbour = ({ title, rank, color }: NeighbourProps) => (
  <View style={styles.half}>
    <Text style={styles.title}>{title}</Text>
    <Text style={[tavioTypography.SubtitleSB16, { color: tavioColors[color] }]}>
      {rank.rankNumberString}
    </Text>
    <Text style={styles.figure}>{rank.rankDataString}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  nickname: { ...tavioTypography.BodyM14, color: tavioColors.Violet300 },
  figure: { ...tavioTypography.CaptionR13, color: tavioColors.Mono300 },
  line: { height: 1, marginVertical: 16, backgroundColor: tavioColors.Mono700 },
  halves: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  title: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
