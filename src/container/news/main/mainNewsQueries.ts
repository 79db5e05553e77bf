import { artistQuery } from '@/data';
import { challengeListQuery } from '@/data/challenges';
import { mainBannerNoticeQuery } from './useGetMainBannerNotice';
import { newsQuery } from './useGetNews';

/** All that the Main tab shows of an artist, to be read at once. */
export const mainNewsQueries = (artistId: string) => [
  artistQuery(newsQuery, artistId),
  artistQuery(mainBannerNoticeQuery, artistId),
  artistQuery(challengeListQuery, artistId),
];
