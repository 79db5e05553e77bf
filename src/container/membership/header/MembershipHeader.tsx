import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/design-system/components/richText';
import { LiveChatIcon, PictureInPictureIcon, VideoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useArtistStore } from '@/stores';

const benefits = [
  { Icon: LiveChatIcon, text: 'MEMBERSHIP_INFO_DESCRIPTION_1' },
  { Icon: VideoIcon, text: 'MEMBERSHIP_INFO_DESCRIPTION_2' },
  { Icon: PictureInPictureIcon, text: 'MEMBERSHIP_INFO_DESCRIPTION_3' },
];

/** What a membership of the selected artist brings. */
export function MembershipHeader() {
  const { t } = useTranslation();
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo);
  if (!artist) return null;
  return (
    <View style={styles.header}>
      <RichText
        role="heading"
        i18nKey="MEMBERSHIP_INFO_TITLE"
        values={{ Artist: artist.title }}
        style={styles.title}
      />
      <View role="list" style={styles.benefits}>
        {benefits.map(({ Icon, text }) => (
          <View key={text} role="listitem" style={styles.benefit}>
            <View style={styles.badge}>
              <Icon width={20} height={20} color={tavioColors.Violet300} />
            </View>
            <Text style={styles.text}>{t(text)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 24 },
  title: { ...tavioTypography.TitleSB20, color: tavioColors.Mono0 },
  benefits: { gap: 12 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: tavioColors.Mono750,
  },
  text: { ...tavioTypography.BodyM14, flex: 1, color: tavioColors.Mono200 },
});
