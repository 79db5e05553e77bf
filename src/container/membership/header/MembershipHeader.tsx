/*
 * Shows a heading with the artist's name above the list of benefits. The artist is read from the
 * store and not from props, so the header follows whichever one is current there.
 */
import { StyleSheet, View } from 'react-native';
import { RichText } from '@/design-system/components/richText';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useArtistStore } from '@/stores';
import { MembershipBenefits } from './MembershipBenefits';

/** What a membership of the selected artist brings. */
export function MembershipHeader() {
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo);
  // Without an artist the title has no name to fill in, so the benefits are left out too.
  if (!artist) return null;
  return (
    <View style={styles.header}>
      <RichText
        role="heading"
        i18nKey="MEMBERSHIP_INFO_TITLE"
        values={{ Artist: artist.title }}
        style={styles.title}
      />
      <MembershipBenefits />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 24 },
  title: { ...tavioTypography.TitleSB20, color: tavioColors.Mono0 },
});
