/*
 * Leads the fan from confirming an album through its download to the end, drawing one view at a
 * time. The step lives in the route's params, and the views move on through setStep, which writes
 * it there and so renders the next one. Once the download step is reached, going back is blocked
 * until the fan finishes.
 */
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DownloadStep } from '@/constants/enumerations';
import { logEvent } from '@/core/analytics';
import { useSuspenseGetMe } from '@/data';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { MelodexDownloadCompleteView } from './MelodexDownloadCompleteView';
import { MelodexDownloadConfirmView } from './MelodexDownloadConfirmView';
import { MelodexDownloadProgressView } from './MelodexDownloadProgressView';
import type { LogMelodexEvent } from './stepProps';
import { useNavigateByFollowingArtist } from './useNavigateByFollowingArtist';

/** Registers a music album to the fan's account, and brings its tracks onto the device. */
function MelodexDownloadScreen({
  navigation,
  route: {
    params: { melodex, serial, type: step },
  },
}: MainScreenProps<'MelodexDownloadScreen'>) {
  const { meData } = useSuspenseGetMe();
  const navigateByFollowingArtist = useNavigateByFollowingArtist(melodex.artist.name);

  const isLoading = step === DownloadStep.DOWNLOAD_PROGRESS;
  const isComplete = step === DownloadStep.DOWNLOAD_COMPLETE;
  // An album that was the fan's before opens the confirm view with neither of these steps. It
  // counts as false here, so that view can still be left.
  const isRegistered = isLoading || isComplete;
  useNoBackWhile(isRegistered);
  useEffect(() => {
    // Progress and complete share the flag, so the effect doesn't run again between them and the
    // gesture stays off throughout.
    navigation.setOptions({ gestureEnabled: !isRegistered });
    // The failure view can be left.
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation, isRegistered]);

  // Adds the album's id to each event, so the views pass just the event's key.
  const logMelodexEvent: LogMelodexEvent = (event) =>
    logEvent(event, { album_id: melodex.albumId });
  // The route keeps the step, so that a retry after a failure doesn't register the album again.
  const setStep = (type: DownloadStep) => navigation.setParams({ type });
  const common = { melodex, logMelodexEvent };

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      {!isRegistered && (
        <MelodexDownloadConfirmView
          {...common}
          nickname={meData.nickname}
          step={step}
          setStep={setStep}
          serial={serial}
          navigateByFollowingArtist={navigateByFollowingArtist}
        />
      )}
      {isLoading && <MelodexDownloadProgressView {...common} setStep={setStep} />}
      {isComplete && (
        <MelodexDownloadCompleteView
          {...common}
          nickname={meData.nickname}
          onFinish={navigateByFollowingArtist}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * The wrapper has to be outside: useSuspenseGetMe suspends the screen itself, which a boundary
 * within its own output couldn't catch.
 */
export default withSuspenseFallback(MelodexDownloadScreen);
