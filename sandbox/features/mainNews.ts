/*
 * Puts together the Main tab of an artist from seeded posts, exclusives, notices and banner cards,
 * and from the attendance of the person who asks. Small helpers each build the contents of one
 * section, and the news route sets them in order. The main banners come from a route of their own.
 * Texts are chosen by the language of the request, so they are resolved for each answer and not
 * when the seeds are made.
 */
import type { ExclusiveItem } from '@/domain/news';
import type {
  AttendanceItem,
  FeedPreview,
  NewsForMain,
  NewsSection,
  NoticeItem,
} from '@/domain/newsSections';
import type { Notice } from '@/domain/notices';
import type { Feature } from '../feature';
import { localText, textFor } from '../http/language';
import type { ApiRequest } from '../http/router';
import { requireArtist, type ArtistGroup } from '../world/artists';
import { createExclusives } from '../world/seed/exclusiveNews';
import { createFeed } from '../world/seed/feed';
import { bannerCards } from '../world/seed/mainNews';
import { createNotices } from '../world/seed/notices';

/** The tab shows the first of each kind; the others stand behind it, as a server would send them. */
const PREVIEWS = 3;

/**
 * The texts run in the order English, Korean, Japanese, simplified Chinese, traditional Chinese;
 * the two constants below keep the same order.
 */
const CHECK_IN = localText('Check in', '출석하기', 'チェックイン', '签到', '簽到');
const FEED = localText('Feed', '피드', 'フィード', '动态', '動態');
const EXCLUSIVE = localText('Only on Tavio', 'Tavio 단독', 'Tavio限定', 'Tavio 独家', 'Tavio 獨家');

/** What the Main tab shows of an artist. */
const mainNews: Feature = ({ world, routes, url }) => {
  // The seeds are made once, when the feature is set up, and every request reads from them.
  const posts = createFeed(world.clock);
  const exclusives = createExclusives(world.clock, url);
  const notices = createNotices(world.clock);

  const bar = (request: ApiRequest, { id }: ArtistGroup): AttendanceItem[] => {
    const attendance = world.dailyAttendances.of(request.person, id);
    // With no attendance for this artist, or a negative result for today, the contents are empty.
    // The bar section itself is still sent.
    if (!attendance || world.dailyAttendances.today(attendance) < 0) return [];
    return [{ metadata: { eventType: 'attendance-check', text: textFor(request, CHECK_IN) } }];
  };

  // The raw image and body are taken out before the spread, so the answer carries the full address
  // and the translated text instead. The order is the place in the seed list, counted from 0.
  const banner = (request: ApiRequest, { id }: ArtistGroup): NoticeItem[] =>
    (bannerCards[id] ?? []).map(({ image, body, ...card }, order) => ({
      ...card,
      order,
      imageUrl: url + image,
      body: textFor(request, body),
    }));

  // The filter runs before the slice; the other way round, posts of other artists would use up the
  // three places.
  const feed = ({ id, logoImage }: ArtistGroup): FeedPreview[] =>
    posts
      .filter(({ artistId }) => artistId === id)
      .slice(0, PREVIEWS)
      .map((post) => ({
        id: post.id,
        body: post.body,
        createdAt: post.createdAt,
        imageUrls: post.images.map(({ thumbnail }) => url + thumbnail),
        logoImageUrl: url + logoImage,
      }));

  // These items are passed on unchanged, because createExclusives was already given the url.
  const exclusive = ({ id }: ArtistGroup): ExclusiveItem[] =>
    (exclusives[id] ?? []).slice(0, PREVIEWS);

  routes.get('/bff/v3/news', (request): NewsForMain => {
    const artist = requireArtist(request.query.get('artistId'));
    // The sections go out in this order. The banner is left out for an artist without an entry in
    // bannerCards, while the others are sent even when their contents are empty.
    const sections: NewsSection[] = [
      {
        type: 'feed',
        title: textFor(request, FEED),
        artist: artist.title,
        contents: feed(artist),
      },
      { type: 'bar', contents: bar(request, artist) },
      { type: 'exclusive', title: textFor(request, EXCLUSIVE), contents: exclusive(artist) },
      ...(bannerCards[artist.id] ? [{ type: 'banner', contents: banner(request, artist) }] : []),
      // Newer apps know it.
      { type: 'countdown', contents: [{ id: 1 }] },
    ];
    return { sections };
  });

  routes.get('/bff/v3/notices/main-banners', (request): { result: Notice[] } => {
    const artist = requireArtist(request.query.get('artistId'));
    // All matching notices are sent, without paging, and only with the fields a banner needs; the
    // content is left out.
    const result = notices
      .filter(({ artistId, isOnMain }) => artistId === artist.id && isOnMain)
      .map(({ id, activeAt, category, title }) => ({
        id,
        activeAt,
        category: textFor(request, category),
        title: textFor(request, title),
      }));
    return { result };
  });
};
export default mainNews;
