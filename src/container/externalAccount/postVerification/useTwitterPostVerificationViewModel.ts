/*
 * Holds the state and the decisions of the page for handing in a post on X. It reads the artist's
 * challenge and whether X is linked, keeps the typed link, and sends a press either to the
 * verification or to a dialog that leads to the connect page. While a link is being verified,
 * going back is blocked.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { ExternalAccountPlatform } from '../platforms';
import { useGetIntegrationConnected } from '../useGetIntegrationConnected';
import {
  pointRewardChallengesQuery,
  useGetPointRewardChallenges,
} from './useGetPointRewardChallenges';
import { useTwitterPostVerification } from './useTwitterPostVerification';

export function useTwitterPostVerificationViewModel({
  navigation,
}: Pick<MainScreenProps<'TwitterPostVerificationScreen'>, 'navigation'>) {
  const { t } = useTranslation();
  const artistId = useCurrentArtistId();
  // Has to stand before the two reads below. Each of them suspends, so without it the challenge
  // would not be asked for until the connected state had arrived.
  useReadTogether(artistQuery(pointRewardChallengesQuery, artistId));
  const { isConnected } = useGetIntegrationConnected({ platform: ExternalAccountPlatform.TWITTER });
  const challenge = useGetPointRewardChallenges({ kind: 'twitter', subKind: 'hot-post' });
  // Without a matching challenge the amount is undefined; the texts need a number.
  const rewardAmount = challenge.rewardAmount ?? 0;

  const [link, setLink] = useState('');
  const { showDialog, onClose } = usePageDialog();
  const { verifyTwitterPost } = useTwitterPostVerification({
    rewardAmount,
    onComplete: () => setLink(''),
  });
  const [isVerifying, verify] = useOneAtATime(async () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_SNS_CONTENT_AUTH_CTA, { kind: 'x', link });
    Keyboard.dismiss();
    await verifyTwitterPost(link);
  });
  useNoBackWhile(isVerifying);

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_SNS_CONTENT_AUTH), []);

  const askToConnect = () =>
    showDialog({
      buttonVariant: 'double',
      title: t('TWITTER_CONNECT_REQUIRED_DIALOG_TITLE'),
      description: t('TWITTER_CONNECT_REQUIRED_DIALOG_DESC'),
      onLeftButtonPress: onClose,
      rightButtonText: t('TWITTER_CONNECT_REQUIRED_DIALOG_OK'),
      // The dialog is closed first, so that it does not stay behind on this page. The connect page
      // opens without params, which makes it a visit without a mission.
      onRightButtonPress: () => {
        onClose();
        navigation.navigate('ExternalAccountConnectScreen');
      },
    });

  // rewardAmount comes after the spread, so that the number replaces the value that may be
  // undefined.
  return {
    artistId,
    ...challenge,
    rewardAmount,
    link,
    setLink,
    isVerifying,
    // Linking X refreshes the query behind isConnected, so after coming back the next press
    // verifies.
    onPressVerify: () => (isConnected ? void verify() : askToConnect()),
  };
}
