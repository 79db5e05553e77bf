/*
 * Shows the signed-in user's profile in a scroll view that can be pulled to refresh.
 * ActivityMainScreenBody finds the user id and starts the refreshing, while MyProfile reads the
 * profile with its visibility and draws the sections. The refreshes value goes from
 * useProfileRefresh to the outer Section and to each ProfileSection as retryOn, so the whole and
 * its parts follow the same refresh.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { artistQuery, useCurrentArtistId, useReadTogether, useSuspenseGetMe } from '@/data';
import {
  profileVisibilityQuery,
  useGetProfileVisibility,
  useGetUserProfile,
  userProfileQuery,
} from '@/data/profile';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { ActivitySkeleton } from './ActivitySkeleton';
import { UserProfile } from './header/UserProfile';
import { ProfileScrollView } from './ProfileScrollView';
import { SectionDivider } from './SectionDivider';
import { ProfileSection } from './sections/ProfileSection';
import { profileSections } from './sections/profileSections';
import { useProfileRefresh } from './useProfileRefresh';
import { UserProfileSettings } from './UserProfileSettings';

/** It is read anew whenever its tab comes to the front. */
export function ActivityMainScreenBody() {
  const userId = useSuspenseGetMe().meData.id;
  const { isRefreshing, refresh, refreshes } = useProfileRefresh({ userId, isMyProfile: true });

  // Logged once per mount, not each time the tab comes to the front.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_ACTIVITY), []);
  const isInFront = useIsInFront();
  // As an effect event it calls the latest refresh without being a dependency, so the effect below
  // runs only when isInFront changes. A change to false does nothing.
  const refreshInFront = useEffectEvent(() => {
    if (isInFront) refresh();
  });
  useEffect(() => refreshInFront(), [isInFront]);

  // The Section is inside the scroll view, so the pull to refresh remains while the profile is
  // loading or has failed.
  return (
    <ProfileScrollView isRefreshing={isRefreshing} onRefresh={refresh}>
      <Section
        waiting={<ActivitySkeleton />}
        failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
        retryOn={refreshes}
      >
        <MyProfile userId={userId} refreshes={refreshes} />
      </Section>
    </ProfileScrollView>
  );
}

/** Everything that the owner has, with a mark on what others don't see. */
function MyProfile({ userId, refreshes }: { userId: number; refreshes: number }) {
  const artistId = useCurrentArtistId();
  // Both reads are handed over before the hooks that use them. Left to those hooks, a first one
  // that suspends would hold back the request of the second.
  useReadTogether(
    artistQuery(userProfileQuery({ userId }), artistId),
    artistQuery(profileVisibilityQuery({ userId }), artistId),
  );
  const { userProfileData: profile } = useGetUserProfile({ userId });
  const { userProfileVisibility: visibility } = useGetProfileVisibility({ userId });
  return (
    <>
      <UserProfile profile={profile} isMyProfile isPrivate={!visibility.activity} />
      <UserProfileSettings />
      {profileSections.map(({ key, title, Content }) => (
        <View key={key}>
          <SectionDivider isPrivate={!visibility[key]} />
          <ProfileSection title={title} retryOn={refreshes}>
            <Content userId={userId} profile={profile} isMyProfile />
          </ProfileSection>
        </View>
      ))}
    </>
  );
}
