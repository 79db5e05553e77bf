import { isAxiosError } from 'axios';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { usePostCompleteChallenge } from '@/data/challenges';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { links } from '@/platform/links';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { FollowAccount } from './useFollowChallenge';

interface FollowStepOptions extends FollowAccount {
  challengeId: string;
  /** Reads the challenge anew. */
  refresh: () => void;
}

/** Reports an account as followed, then opens its page for the fan to do so. */
export function useFollowStep({ challengeId, platform, link, refresh }: FollowStepOptions) {
  const { postCompleteChallenge } = usePostCompleteChallenge();
  const ifStillHere = useIfStillHere();

  const [, follow] = useOneAtATime(async () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_SNS_CHALLENGE_FOLLOW, { platform: platform.number });
    try {
      await postCompleteChallenge({ id: challengeId, body: { stageName: platform.name } });
    } catch (error) {
      // The fan has followed it before, perhaps on another phone.
      if (isAxiosError(error) && error.response?.status === 409) return refresh();
      AppLogger.error('postCompleteChallenge Error', error);
      if (!isAxiosError(error)) return;
    }
    // Also after a failure: only the answer may have got lost.
    refresh();
    // Which app opens it, and whether one does, is the phone's affair.
    ifStillHere(() => void links.open(link.address).catch(() => undefined));
  });
  return follow;
}
