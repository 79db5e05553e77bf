import { staticAsset } from '@/core/config/staticAsset';

export const DEFAULT_PROFILE_IMAGE_URL = staticAsset('image-default-profile.png');
