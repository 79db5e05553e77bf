import { getHttpClient } from '@/core/api';
import { getUser } from '@/domain/user';
import type { PushTokenUpload } from '../push';

export const tabsApi = {
  postPushToken: (upload: PushTokenUpload) => getUser().userControllerRegisterToken(upload),

  async getLiveSessionOnAir(artistId: string): Promise<{ isOnAir: boolean }> {
    const path = '/bff/v3/live-sessions/on-air';
    return (await getHttpClient().get<{ isOnAir: boolean }>(path, { params: { artistId } })).data;
  },
};
