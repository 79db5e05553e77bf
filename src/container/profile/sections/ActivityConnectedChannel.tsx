/*
 * Shows, in a row that scrolls sideways, those channels of a list that are marked as connected,
 * each with its picture, name and day count. The list is filtered at each render, and when nothing
 * is left of it a text takes the row's place under the same heading.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { SectionTitle } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Channel } from '@/domain/channels';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { EmptySection } from './EmptySection';

/** The members whose channels somebody has joined. */
export function ActivityConnectedChannel({
  channelInfo = [],
}: {
  /**
   * Left out, it counts as an empty list, so the section shows its empty text instead of failing
   * on the filter. A null would not get this default.
   */
  channelInfo?: readonly Channel[];
}) {
  const { t } = useTranslation();
  // Emptiness is judged after this filter: three channels with isConnected false give the empty
  // text, not an empty row. The names that are left serve as React keys below, so two joined
  // channels need different names.
  const joined = channelInfo.filter(({ isConnected }) => isConnected);
  return (
    <View style={styles.section}>
      <SectionTitle title={t('JOINED_CHANNEL_TITLE')} />
      {joined.length === 0 ? (
        <EmptySection text={t('JOINED_CHANNEL_EMPTY')} />
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {joined.map(({ name, profileImageUrl, daysTogether }) => (
            <View key={name} style={styles.member}>
              <Picture source={profileImageUrl} accessibilityLabel="" style={styles.portrait} />
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              <Text style={styles.days}>{`D+${formatNumbersOnlyWithComma(daysTogether)}`}</Text>
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  row: { gap: 4, paddingHorizontal: 8 },
  member: { alignItems: 'center', minWidth: 80 },
  portrait: {
    width: 60,
    height: 60,
    marginBottom: 8,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: tavioColors.Mono600,
  },
  name: { ...tavioTypography.BodyM14, color: tavioColors.Mono200 },
  days: { ...tavioTypography.CaptionR12, color: tavioColors.Violet300 },
});
