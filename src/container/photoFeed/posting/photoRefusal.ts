import type { PickedPhoto } from '@/platform/photoPicker';

const LARGEST_FILE = 16 * 1024 * 1024;
const FORMATS = ['image/jpeg', 'image/png', 'image/jpg', 'image/heic'];

/** Why a photo can't be posted, as events call it. */
export type PhotoRefusal = 'exceed_size_limit' | 'unsupported_format';

export const refusalTexts: Record<PhotoRefusal, string> = {
  exceed_size_limit: 'MIMORA_TOAST_FILE_SIZE_EXCEEDS',
  unsupported_format: 'MIMORA_TOAST_UNSUPPORTED_FORMAT',
};

/** A phone doesn't always know a photo's size and type. Such a photo gets the benefit of the doubt. */
export function refusalOf({ size, type }: PickedPhoto): PhotoRefusal | undefined {
  if (size !== undefined && size > LARGEST_FILE) return 'exceed_size_limit';
  if (type !== undefined && !FORMATS.includes(type)) return 'unsupported_format';
  return undefined;
}
