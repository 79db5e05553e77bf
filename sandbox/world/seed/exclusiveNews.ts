import type { ExclusiveItem } from '@/domain/news';
import { photos } from '../../assets/photos';
import type { Clock } from '../clock';

const HOUR = 60 * 60 * 1000;
const PAGES = 'https://example.com';

/** A film that the app plays, a page outside it, or both; newest first. */
interface Draft {
  title: string;
  body?: string;
  /** The film's name, in `/assets/exclusive-NAME.mp4`. */
  film?: 'roof' | 'encore' | 'backstage';
  page?: string;
  /** Without a film, the photo of the artist's album that stands for it. */
  photo?: number;
  /** Sent as it is, in place of a film's address. */
  filmAddress?: string;
}

const FILMS = ['roof', 'encore', 'backstage'] as const;

/** Fills the list beyond its first page, as a diary does. */
const diary = Array.from({ length: 26 }, (_, index): Draft => {
  const day = 26 - index;
  const contents =
    day % 3 === 0
      ? { film: FILMS[(day / 3) % 3] }
      : { page: `/vellora/practice/${day}`, photo: 1 + ((day * 5 + 3) % 11) };
  return { title: `Practice diary ${day}`, body: 'What the mirrors saw that day.', ...contents };
});

const drafts: Record<string, readonly Draft[]> = {
  vellora: [
    {
      title: 'One song on the roof',
      body: 'Sung once, at dusk, for whoever had a window open.',
      film: 'roof',
    },
    {
      title: 'The letter we read on the way home',
      body: 'Eleven pages. We have answered all of them.',
      page: '/vellora/letter',
      photo: 4,
    },
    { title: '마지막 곡이 끝나고', body: '무대에서 내려오기 전 1분.', film: 'encore' },
    {
      title: 'Five minutes to the show',
      body: 'The film. There are more pictures on its page.',
      film: 'backstage',
      page: '/vellora/backstage',
    },
    {
      title: 'Coming soon',
      body: 'We are still cutting it.',
      filmAddress: '  ',
      page: '/vellora/soon',
      photo: 8,
    },
    { title: 'Ilvane’s cat has a page of its own', page: '/vellora/cat', photo: 6 },
    { title: '', body: '  ', page: '/vellora/cake', photo: 10 },
    ...diary,
  ],
  ondrel: [
    {
      title: 'Harbour notes',
      body: 'Where the new songs come from.',
      page: '/ondrel/harbour',
      photo: 1,
    },
    { title: '리허설 노트', body: '오늘은 네 번째 곡까지.', page: '/ondrel/rehearsal', photo: 2 },
  ],
};

/** What only fans of an artist see, by the artist's id. `url` is the sandbox's address. */
export function createExclusives(clock: Clock, url: string): Record<string, ExclusiveItem[]> {
  const toItem = (artistId: string, draft: Draft, index: number): Omit<ExclusiveItem, 'id'> => {
    const { title, body, film, filmAddress, page, photo = 1 } = draft;
    const album = photos.filter(({ artist }) => artist === artistId);
    const picture = film ? `/assets/exclusive-${film}.webp` : album[photo - 1]!.still;
    const address = film ? `${url}/assets/exclusive-${film}.mp4` : filmAddress;
    return {
      title,
      body,
      createdAt: clock.iso(-(0.4 + index * 20 + index ** 2 * 3) * HOUR),
      thumbnailImageUrl: url + picture,
      ...(address && { nativeVideoUrl: address }),
      ...(page && { url: PAGES + page }),
    };
  };
  let id = 700;
  return Object.fromEntries(
    Object.entries(drafts).map(([artistId, list]) => [
      artistId,
      list.map((draft, index) => ({ id: (id += 1), ...toItem(artistId, draft, index) })),
    ]),
  );
}
