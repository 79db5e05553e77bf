/*
 * Renders the two texts under a profile's name: a line with the fandom, the day count and the
 * streak, and below it the bio. Numbers are formatted before they go into the text. An empty bio
 * turns into a hint for the owner and into nothing for others.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';

export interface UserProfileIntroductionProps {
  isMyProfile: boolean;
  fandomName: string;
  followDurationDays: number;
  currentStreak: number;
  statusMessage: string;
}

/** How long somebody has been a fan, and what they say of themselves. */
export function UserProfileIntroduction({
  isMyProfile,
  fandomName,
  followDurationDays,
  currentStreak,
  statusMessage,
}: UserProfileIntroductionProps) {
  const { t } = useTranslation();
  const days = formatNumbersOnlyWithComma(followDurationDays);
  // The streak is formatted first and handed to the translation as n, so the translated sentence
  // decides where the number stands.
  const streak = t('ACTIVITY_STREAK_DAY', { n: formatNumbersOnlyWithComma(currentStreak) });
  return (
    <View style={styles.column}>
      <Text style={styles.line}>
        {`with ${fandomName} `}
        <Text style={styles.days}>{`D+${days}`}</Text>
        {` · ${streak}`}
      </Text>
      {statusMessage ? (
        <Text style={styles.bio}>{statusMessage}</Text>
      ) : isMyProfile ? (
        <Text style={[styles.bio, styles.placeholder]}>{t('WRITE_BIO_PLACEHOLDER')}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  line: { ...tavioTypography.BodyM14, color: tavioColors.Mono200 },
  days: { color: tavioColors.Violet300 },
  bio: { ...tavioTypography.BodyR14, color: tavioColors.Mono300 },
  placeholder: { color: tavioColors.Mono500 },
});
