/*
 * Shows another user's profile with the sections they leave visible, and a button that leads to
 * sending them something. The user id comes from the route. The profile and its visibility are
 * read together, and the flags then decide which sections mount at all. A profile with every flag
 * off gets PrivateProfile below its header, and LoadingPage stands in while the component is
 * suspended.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import {
  profileVisibilityQuery,
  useGetProfileVisibility,
  useGetUserProfile,
  userProfileQuery,
} from '@/data/profile';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TextButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { LockIcon, SendIcon } from '@/design-system/icons';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { UserProfile } from './header/UserProfile';
import { ProfileScrollView } from './ProfileScrollView';
import { ProfileSection } from './sections/ProfileSection';
import { profileSections } from './sections/profileSections';
import { useProfileRefresh } from './useProfileRefresh';

/** Another fan's profile, as far as they show it. */
function OtherUserProfile({ navigation, route }: MainScreenProps<'OtherUserProfileScreen'>) {
  const { t } = useTranslation();
  const { userId } = route.params;
  // One object for the joint read and for both hooks, so that they ask with the same options.
  const read = { userId, refetchOnMount: true };
  const artistId = useCurrentArtistId();
  useReadTogether(
    artistQuery(userProfileQuery(read), artistId),
    artistQuery(profileVisibilityQuery(read), artistId),
  );
  const { userProfileData: profile } = useGetUserProfile(read);
  const { userProfileVisibility: visibility, isOutdated } = useGetProfileVisibility(read);
  const { isRefreshing, refresh, refreshes } = useProfileRefresh({ userId, isMyProfile: false });
  // Each flag counts, also activity, which is passed to the header. If there are no flags at all,
  // every returns true and the profile is taken as hidden.
  const isAllHidden = Object.values(visibility).every((isShown) => !isShown);

  // The address and nickname are taken from the loaded profile at the time of the press and travel
  // as route params, the address under the name toAddress.
  const send = () => {
    const { address: toAddress, nickname } = profile;
    navigation.navigate('ActivitySendCollectionSelectScreen', { toAddress, nickname });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_SEND, { type: 'user' });
  };

  // The header and the private notice don't wait for isOutdated, so they can show from the earlier
  // flags. The sections do wait, and the filter comes before the map, because a section that isn't
  // mounted can't start reading.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TEXT_BUTTON}
        onLeftClick={navigation.goBack}
        TextButton={
          <TextButton
            text={t('VOSSEL_FRONT_CTA')}
            size="SB16"
            color="Secondary"
            LeftIcon={SendIcon}
            onPress={send}
          />
        }
      />
      <ProfileScrollView isRefreshing={isRefreshing} onRefresh={refresh}>
        <UserProfile
          profile={profile}
          isMyProfile={false}
          isPrivate={!visibility.activity}
          userId={userId}
        />
        {isAllHidden && <PrivateProfile />}
        {/* What has been hidden since the last visit must not even be asked for. */}
        {!isOutdated &&
          profileSections
            .filter(({ key }) => visibility[key])
            .map(({ key, title, Content }) => (
              <View key={key} style={styles.section}>
                <ProfileSection title={title} retryOn={refreshes}>
                  <Content userId={userId} profile={profile} isMyProfile={false} />
                </ProfileSection>
              </View>
            ))}
      </ProfileScrollView>
    </SafeAreaView>
  );
}

/**
 * The spacers share the free height 3 to 4, which sets the lock and its text a little above the
 * middle. That needs a parent with height to give, which the growing content of ProfileScrollView
 * provides.
 */
function PrivateProfile() {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <View style={{ flex: 3 }} />
      <View style={styles.lock}>
        <LockIcon width={28} color={tavioColors.Mono400} />
      </View>
      <Text style={styles.text}>{t('ACTIVITY_PRIVATE_PROFILE_DESC')}</Text>
      <View style={{ flex: 4 }} />
    </View>
  );
}

/**
 * The lock's radius of 32 is half of its 64, which makes its ground a circle.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 24 },
  page: { flexGrow: 1, alignItems: 'center', gap: 16 },
  lock: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: tavioColors.Mono800,
  },
  text: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono500 },
});

/**
 * The wrapper has to stand outside the component whose hooks suspend, since a component can't show
 * a fallback for its own suspension.
 */
export default withSuspenseFallback(OtherUserProfile, LoadingPage);
