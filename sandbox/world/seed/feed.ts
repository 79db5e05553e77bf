/*
 * Builds the posts that artists have in the feed when the sandbox starts. Each artist has a list
 * of short drafts, and a post's age and number of likes follow from its place in that list. One
 * function makes the posts of a single artist, and the exported one joins them and numbers them
 * across all artists. Each call makes new posts with empty sets of likes, so two feeds never share
 * them.
 */
import { photos } from '../../assets/photos';
import { artists } from '../artists';
import type { Clock } from '../clock';

/** What an artist has posted to all fans. */
export interface FeedPost {
  /**
   * Unique across artists, because it is given only after the posts of all of them have been
   * joined.
   */
  id: number;
  artistId: string;
  /**
   * May be empty, as in a post that has only pictures.
   */
  body: string;
  createdAt: string;
  /**
   * Undefined for a post that leads to no page.
   */
  url?: string;
  /**
   * Empty for a post of text alone. Both addresses are the same when there is just one picture.
   */
  images: { thumbnail: string; original: string }[];
  /** Likes of fans who are not in the sandbox. */
  otherLikes: number;
  /** Ids of the people who like it. */
  likedBy: Set<number>;
}

const HOUR = 60 * 60 * 1000;
const PAGE = 'https://example.com';

/** Text, the photos of the artist's album by their numbers, and the address of a page; newest first. */
type Draft = readonly [body: string, photos: readonly number[], url?: string];

/**
 * The keys are artists' ids. The place in a list sets the age, so a draft added at the top makes
 * all later ones of that artist older and moves their ids up by one.
 */
const drafts: Record<string, readonly Draft[]> = {
  vellora: [
    ['Soundcheck is done. See you in a few hours!', [3]],
    ['오늘도 와 줘서 고마워요. 조심히 들어가요!', [11, 8, 4]],
    ['Five of us, one very small dressing room.', [3, 7, 1, 5, 10]],
    ['The film for “Tide” is out. Watch it with the sound up!', [1], `${PAGE}/vellora/tide`],
    ['', [6, 10]],
    ['Senoa has been awake since four. Nobody knows why, Senoa least of all.', []],
    ['연습실 불 끄기 전에 한 장. 내일 봐요!', [7]],
    ['We counted your letters last night. We stopped at nine hundred and made tea.', [4, 5, 6, 10]],
    ['Rain on the roof, guitar in the corner, one new song. That is all we may say.', []],
    ['A few pictures from the road, in no order at all.', [9, 2, 5, 8, 6, 1, 10]],
    ['Thank you for singing the last chorus for us. We have it on tape.', [8, 11]],
    ['Tovelle baked. We were all surprised, the oven too.', [10]],
    ['신곡 안무 영상이 올라왔어요! 따라 하다가 다치지 않기.', [7], `${PAGE}/vellora/practice`],
    ['Mireth lost a bet. Details follow.', []],
    ['Here are the details.', [5, 10, 3]],
    ['First snow! We were late for everything today.', [2, 9]],
    ['The view from where we stand. It is you.', [8]],
    ['Which song should open the concert? You know where to vote.', []],
    ['무대 뒤는 늘 이래요.', [3, 7, 11, 5, 6, 4]],
    ['Ilvane reads your comments aloud on every drive. With voices.', []],
    ['Good morning from somebody who is not awake yet.', [6]],
    ['Three days off. We met anyway.', [1, 5, 10, 6]],
    ['생일 축하해 준 모두에게 고마워요. 케이크는 벌써 없어요.', [10, 4]],
    ['Coffee first. Then everything else.', [5]],
    ['We wrote a song in the train today, and none of us had a pen.', []],
    ['Boarding now. Be good until we are back.', [9]],
    ['비행기 창가 자리는 가위바위보로 정했어요.', [9, 1]],
    ['“Aurora” is one year old today. So are all our scars from that video.', [11, 1, 2]],
    ['We left you something at the merch table.', [4]],
    ['Somebody left a scarf in the front row. It is safe, and it smells of popcorn.', []],
    ['We say thank you a lot. We mean it each time.', [4, 11]],
    ['새 프로필 사진 촬영하는 날! 눈 감은 사진만 백 장.', [2, 1, 5, 9, 3]],
    ['Hello. Is this thing on?', [6]],
    ['Our first post here. We will be back, and often.', [11]],
  ],
  ondrel: [
    ['Harbour at six, before anybody was awake.', [1]],
    ['바닷바람에 머리가 다 망가졌지만 괜찮아요.', [1, 5]],
    ['New strings on everything. Kestan’s fingers hurt.', []],
    ['Last night in three pictures.', [4, 3, 2]],
    ['We are slow writers. Thank you for waiting.', []],
  ],
};

/**
 * An artist without drafts gets no posts, not an error. The id of 0 is only held until the posts
 * are numbered.
 */
function postsOf(artistId: string, clock: Clock): FeedPost[] {
  // Photo numbers count within this artist's pictures alone, in the order of the shared list, so
  // adding a photo in the middle changes what later numbers show.
  const album = photos.filter(({ artist }) => artist === artistId);
  // The place gives the age in hours: 0.2 for the first, 0.2 + 9 + 1.5 = 10.7 for the second, 0.2
  // + 18 + 6 = 24.2 for the third. It also spreads the likes without chance, between 900 and
  // 24,899: the first post has 900, the second 8,819.
  return (drafts[artistId] ?? []).map(([body, numbers, url], index) => ({
    id: 0,
    artistId,
    body,
    url,
    // The first is minutes old; further down the days lie further apart.
    createdAt: clock.iso(-(0.2 + index * 9 + index ** 2 * 1.5) * HOUR),
    images: numbers.map((number) => {
      // Numbers start at 1 and places in the album at 0. A number beyond the end of the album
      // throws here.
      const { thumbnail, image } = album[number - 1]!;
      // One that stands alone fills the width of the screen.
      return { thumbnail: numbers.length === 1 ? image : thumbnail, original: image };
    }),
    otherLikes: 900 + ((index * 7919) % 24_000),
    likedBy: new Set(),
  }));
}

/**
 * Posts stay grouped by artist, newest first within each group, and are not sorted by time across
 * artists. Ids therefore rise with age within one artist: the first post of all is 301, the one
 * after it 302.
 */
export const createFeed = (clock: Clock): FeedPost[] =>
  artists
    .flatMap(({ id }) => postsOf(id, clock))
    .map((post, index) => ({ ...post, id: 301 + index }));
