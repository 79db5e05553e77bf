import { getUser } from '@/domain/user';

/** What the user may not take part in at present. */
export interface UserBanStatus {
  isLiveSessionBanned: boolean;
  /** Absent when the ban has no end. */
  liveSessionExpiresAt?: string;
  isTavioBanned: boolean;
  tavioExpiresAt?: string;
}

/** Asks the server each time: a ban may have begun or ended since. */
async function checkBanStatus(): Promise<UserBanStatus> {
  const { liveSession, tavio } = (await getUser().userControllerGetUserBanStatus()).data;
  return {
    isLiveSessionBanned: liveSession.isBanned,
    liveSessionExpiresAt: liveSession.expiresAt,
    isTavioBanned: tavio.isBanned,
    tavioExpiresAt: tavio.expiresAt,
  };
}

export const useGetUserBanStatus = () => ({ checkBanStatus });
