/*
 * Frames the follow challenge as a page of its own, and goes back both from the app bar and when
 * the challenge reports that it is done.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { FollowChallenge } from './FollowChallenge';

/** A card for following the artist's official accounts. */
export default function ChallengeDetail({ navigation }: MainScreenProps<'ChallengeDetail'>) {
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK}
        onLeftClick={() => {
          // Logged for the app bar's button alone; the back key leaves without this event.
          logEvent(ANALYTICS_EVENT_KEY.CLICK_SNS_CHALLENGE_BACK);
          navigation.goBack();
        }}
        onBackKey={navigation.goBack}
      />
      <FollowChallenge onDone={navigation.goBack} />
    </SafeAreaView>
  );
}
