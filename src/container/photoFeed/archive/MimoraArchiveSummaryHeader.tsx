/*
 * Lays out a centred heading, a subtitle and a row of three counters from an archive status handed
 * in as props. It reads no data itself: the counts arrive as they are, the one in the subtitle
 * gets its commas here, and the buttons are given theirs unformatted. All three buttons share one
 * press handler that takes no argument, so the owner of this header learns that a counter was
 * pressed but not which.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MimoraArchiveStatus } from '@/domain/photoFeed';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { COLLECTION_BUTTON_TYPES, CollectionIconButton } from './CollectionIconButton';

const { COLLECTION, FAVORITE, FAN } = COLLECTION_BUTTON_TYPES;

/**
 * Extending the status lets the screen spread a whole MimoraArchiveStatus into the props, and
 * keeps the names used here bound to that type.
 */
interface MimoraArchiveSummaryHeaderProps extends MimoraArchiveStatus {
  onIconButtonPressed: () => void;
}

/** How much the fans of an artist have kept together. */
export function MimoraArchiveSummaryHeader({
  followerCount,
  postCount,
  likeCount,
  fandomName,
  onIconButtonPressed: onPress,
}: MimoraArchiveSummaryHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.summary}>
      <Text role="heading" style={tavioTypography.TitleSB20}>
        {t('MIMORA_TAB_ARCHIVE_TITLE')}
      </Text>
      <Text style={styles.subtitle}>
        {t('MIMORA_TAB_ARCHIVE_SUBTITLE', { fanNumber: formatNumbersOnlyWithComma(followerCount) })}
      </Text>
      <View style={styles.buttons}>
        <CollectionIconButton type={COLLECTION} value={postCount} onPress={onPress} />
        <CollectionIconButton type={FAVORITE} value={likeCount} onPress={onPress} />
        <CollectionIconButton
          type={FAN}
          value={followerCount}
          fandom={fandomName}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 28, paddingBottom: 28 },
  subtitle: {
    ...tavioTypography.BodyR14,
    color: tavioColors.Mono400,
    textAlign: 'center',
    marginTop: 8,
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
});
