import { tavioHttpClient } from '@/core/api';
import type { FormFile } from './user';

const momentsOf = (liveSessionId: number) => `/bff/v3/live-sessions/${liveSessionId}/moments`;

/** The server's operations on moments: the cards that fans make of a broadcast's pictures. */
export const getLiveSession = () => ({
  /** Charges the user, who can have one of each broadcast. */
  liveSessionControllerAddLiveSessionMoment: (
    liveSessionId: number,
    { file }: { file?: FormFile },
  ) => {
    const form = new FormData();
    if (file) form.append('file', file as Blob);
    return tavioHttpClient({
      method: 'POST',
      url: momentsOf(liveSessionId),
      data: form,
      headers: { 'Content-Type': 'multipart/form-data' },
    });
  },
  /** How many the user has made. */
  liveSessionControllerGetLiveSessionMomentCount: (liveSessionId: number) =>
    tavioHttpClient<{ count: number }>({
      method: 'GET',
      url: `${momentsOf(liveSessionId)}/count`,
    }),
});
