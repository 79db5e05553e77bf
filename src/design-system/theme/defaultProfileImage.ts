import { HostConfig } from '@/core/config/HostConfig';

export const DEFAULT_PROFILE_IMAGE_URL = `${HostConfig.STATIC_ASSET_URL}/assets/image-default-profile.png`;
