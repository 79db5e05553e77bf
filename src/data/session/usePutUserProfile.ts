import {
  getUser,
  userDetailWithFollowingArtistDtoToMe,
  type DeviceProfile,
  type Me,
  type UpdateUserInfoDto,
} from '@/domain/user';
import { device } from '@/platform/device';

export function getDeviceProfile(): DeviceProfile {
  const [{ languageCode, regionCode }] = device.locales();
  const { os, appVersion } = device;
  return { language: languageCode, country: regionCode, os, appVersion };
}

export async function putUserProfile(body: UpdateUserInfoDto): Promise<{ profile: Me }> {
  const { data } = await getUser().userControllerUpdateUserInfo(body);
  return { profile: userDetailWithFollowingArtistDtoToMe(data) };
}

export const usePutUserProfile = () => ({ putUserProfile });
