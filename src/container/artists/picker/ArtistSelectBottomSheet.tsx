import { ArtistsHeading } from '../ArtistsHeading';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { DefaultImageTitleCard } from '@/design-system/components';
import { colors, typography } from '@/design-system/tokens';
import { logoImageUrl } from '../artistImages';
import { ArtistCardsSkeleton } from '../follow/ArtistFollowList';
import { useArtistPickerViewModel, type PickerNavigation } from './useArtistPickerViewModel';

/** What the sheet has above the picker, and what stays to be seen of the screen below it. */
const ABOVE = 40 + 56;

/** The artists whom the user follows, in the app-wide sheet. The chosen one takes over the app. */
export function ArtistSelectBottomSheet({ navigation }: { navigation: PickerNavigation }) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const picker = useArtistPickerViewModel(navigation);

  return (
    <View style={[styles.picker, { width: Math.min(width, 430), maxHeight: height - ABOVE }]}>
      <ArtistsHeading
        title={t('ARTIST_PICKER_CHANGE_TITLE')}
        description={t('ARTIST_PICKER_CHANGE_DESCRIPTION')}
      />
      <ScrollView style={styles.list}>
        {picker.followingArtists ? (
          picker.followingArtists.map(({ name, title }) => (
            <DefaultImageTitleCard
              key={name}
              artistName={title}
              imageSrc={logoImageUrl(name)}
              isSelected={name === picker.selectedArtistName}
              onPress={() => picker.onArtistPress(name)}
            />
          ))
        ) : (
          <ArtistCardsSkeleton />
        )}
      </ScrollView>
      <View style={styles.space} />
      <Pressable
        role="button"
        onPress={picker.onFollowPress}
        style={({ pressed }) => [styles.follow, pressed && styles.pressed]}
      >
        <Text style={[typography.subtitle_1, { color: colors.mono300 }]}>{t('ARTIST_FOLLOW')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { paddingTop: 15, paddingHorizontal: 18, paddingBottom: 32 },
  list: { flexGrow: 0, flexShrink: 1 },
  // Gives way to the artists on a low screen.
  space: { flexShrink: 1000, minHeight: 16, height: 132 },
  follow: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.mono300,
  },
  pressed: { backgroundColor: colors.mono700 },
});
