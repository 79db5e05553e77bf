import { useRef } from 'react';
import { useGetBadgeImage } from '@/data/badges';
import type { BadgeDetail } from '@/domain/badges';
import { convertISO8601ToFormattedDate } from '@/utils/time';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { withinTime } from '@/utils/withinTime';

/** The picture to save or share. It is made once for each visit; after a failure it is asked for again. */
export function useBadgePicture(badge: BadgeDetail | undefined) {
  const { getBadgeImage } = useGetBadgeImage();
  const picture = useRef<Promise<string>>(undefined);

  const read = async () => {
    if (!badge) throw new Error('The badge has not been read');
    const grantedAt = convertISO8601ToFormattedDate(badge.grantedAt, 'yyyy.MM.dd');
    const { image } = (await getBadgeImage({ badgeId: badge.id, grantedAt })).data;
    if (!image) throw new Error('The badge has no picture');
    return image;
  };

  return async (): Promise<string> => {
    picture.current ??= withinTime(read(), TIME_LIMIT.acting);
    try {
      return await picture.current;
    } catch (failure) {
      picture.current = undefined;
      throw failure;
    }
  };
}
