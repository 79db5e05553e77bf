/*
 * Frames the privacy switches with a bar to go back, logs the visit once on mount and shows a
 * loading page while the user's data is still being fetched.
 */
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { PrivacySwitches } from './PrivacySwitches';

/** What other fans of the selected artist see of the signed-in user's profile. */
function ProfilePrivacySettingScreen({
  navigation,
}: MainScreenProps<'ProfilePrivacySettingScreen'>) {
  // Used as the key of PrivacySwitches: another artist mounts it anew. Without that, the state
  // taken from one artist's settings would stay and be sent for the other.
  const artistId = useCurrentArtistId();
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_PROFILE_PRIVACY_OPTION), []);
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <PrivacySwitches key={artistId} />
    </SafeAreaView>
  );
}

/**
 * PrivacySwitches suspends while it reads the user, and LoadingPage is the fallback for that.
 */
export default withSuspenseFallback(ProfilePrivacySettingScreen, LoadingPage);
