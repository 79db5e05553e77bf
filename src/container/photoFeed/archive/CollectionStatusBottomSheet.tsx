/*
 * Shows the archive's post, like and follower counts as three blocks under a heading, with a
 * single button at the end. It keeps no state and fetches nothing: the counts come in as data, and
 * the button passes its press to the caller. The icons are shared with the archive's round of icon
 * buttons, so a count carries the same sign in both places.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { TavioCTA } from '@/design-system/components';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MimoraArchiveStatus } from '@/domain/photoFeed';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { collectionIcons } from './CollectionIconButton';

interface CollectionStatusBottomSheetProps {
  data: MimoraArchiveStatus;
  /**
   * The sheet does not close itself, so whatever should follow the press has to happen in this
   * callback.
   */
  onPress: () => void;
}

/** The archive's numbers in full. */
export function CollectionStatusBottomSheet({ data, onPress }: CollectionStatusBottomSheetProps) {
  const { t } = useTranslation();
  // Each row holds a translation key, an icon and a count. The const assertion makes the rows
  // tuples, so that the destructuring below gives each part its own type instead of a mixture of
  // all three. The translation key is also the React key, so it must differ from row to row, and
  // the order here is the order on screen.
  const counts = [
    ['MIMORA_TAB_ARCHIVE_BOTTOM_SHEET_MIMORA', collectionIcons.collection, data.postCount],
    ['MIMORA_TAB_ARCHIVE_BOTTOM_SHEET_LIKE', collectionIcons.favorite, data.likeCount],
    ['MIMORA_TAB_ARCHIVE_BOTTOM_SHEET_FANDOM', collectionIcons.fan, data.followerCount],
  ] as const;
  return (
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {t('MIMORA_TAB_ARCHIVE_BOTTOM_SHEET_TITLE')}
      </Text>
      {counts.map(([label, icon, count]) => (
        <View key={label} style={styles.block}>
          <Text style={styles.label}>{t(label)}</Text>
          <View style={styles.count}>
            <Image source={icon} alt="" style={styles.icon} />
            <Text style={tavioTypography.LargetitleSB24}>{formatNumbersOnlyWithComma(count)}</Text>
          </View>
        </View>
      ))}
      <TavioCTA
        buttonText={t('MIMORA_TAB_ARCHIVE_BOTTOM_SHEET_CTA')}
        onPress={onPress}
        containerStyle={styles.confirm}
        buttonStyle={styles.button}
      />
    </View>
  );
}

/**
 * The sheet's gap of 12 separates its children, and the margins on the title and the confirm area
 * add to it: there are 20 between title and first block, and 20 between last block and button.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20 },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center', marginBottom: 8 },
  block: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono700,
  },
  label: { ...tavioTypography.CaptionM12, color: tavioColors.Mono400 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  confirm: { marginTop: 8 },
  button: { width: '100%' },
});
