import { getUser } from '@/domain/user';
import type { PushTokenUpload } from '../push';

export const tabsApi = {
  postPushToken: (upload: PushTokenUpload) => getUser().userControllerRegisterToken(upload),
};
