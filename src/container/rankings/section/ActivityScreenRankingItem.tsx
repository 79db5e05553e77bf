/*
 * Draws one row of a ranking from a place and a figure text that the caller has already formatted.
 * It keeps no state: the position decides icon and colours, and the current artist decides which
 * of the user's profile pictures shows. Only the row whose position is exactly `current` is
 * highlighted.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ordinalText } from '@/core/i18n';
import { useCurrentArtistId } from '@/data';
import { ProfileImage } from '@/design-system/components/images';
import { CurrentRankIcon, RankAboveIcon, RankBelowIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { RankingDto } from '@/domain/rankings';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';

interface ActivityScreenRankingItemProps {
  item: RankingDto;
  /** What the place was given for. */
  rankUnit: string;
}

/**
 * Looked up by the position as it stands in the data, so the keys have to match those values.
 */
const positionIcons = { above: RankAboveIcon, current: CurrentRankIcon, below: RankBelowIcon };

/** One place, with one of those who share it. */
export function ActivityScreenRankingItem({ item, rankUnit }: ActivityScreenRankingItemProps) {
  const { t } = useTranslation();
  const artistId = useCurrentArtistId();
  const { relativePosition, rankNumber, nearPeopleCount, representUser } = item;
  const isCurrent = relativePosition === 'current';
  // A position outside the map still gets an icon, that of the current place, but not the
  // highlight.
  const PositionIcon = positionIcons[relativePosition] ?? CurrentRankIcon;
  // Profiles are told apart by artist. Without a user, or without a profile for this artist,
  // `image` is undefined and the picture component is given an undefined url.
  const image = representUser?.userProfile?.find((profile) => profile.artistId === artistId);

  // A rank of NaN means no place and shows "-". One person is named, so the count text gives the
  // others: 3 people on a place show as 2 more, and with 1 the text is left out. A missing
  // nickname becomes an empty text.
  return (
    <View style={[styles.row, isCurrent && styles.currentRow]}>
      <PositionIcon width={16} color={isCurrent ? tavioColors.Violet300 : tavioColors.Mono500} />
      <ProfileImage url={image?.profileImageThumbnail} size={40} />
      <View style={styles.texts}>
        <Text style={isCurrent ? styles.currentRank : tavioTypography.BodyM16}>
          {t('ACTIVITY_RANKING_ITEM_RANK', {
            n: Number.isNaN(rankNumber) ? '-' : ordinalText(rankNumber),
          })}
        </Text>
        <View style={styles.people}>
          <Text numberOfLines={1} style={[styles.detail, styles.nickname]}>
            {t('ACTIVITY_RANKING_ITEM_NICKNAME', {
              nickname: representUser?.nickname ?? '',
            })}
          </Text>
          {nearPeopleCount > 1 && (
            <Text style={styles.detail}>
              {t('ACTIVITY_RANKING_ITEM_NEAR_PEOPLE_COUNT', {
                n: formatNumbersOnlyWithComma(nearPeopleCount - 1),
              })}
            </Text>
          )}
        </View>
        <Text style={styles.detail}>{rankUnit}</Text>
      </View>
    </View>
  );
}

/**
 * The nickname is held to one line and 96 units, so that a long one is cut and leaves room for the
 * count beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  currentRow: { backgroundColor: tavioColors.Mono750 },
  texts: { flex: 1 },
  currentRank: { ...tavioTypography.SubtitleSB16, color: tavioColors.Violet300 },
  people: { flexDirection: 'row', gap: 4 },
  nickname: { maxWidth: 96 },
  detail: { ...tavioTypography.CaptionR13, color: tavioColors.Mono400 },
});
