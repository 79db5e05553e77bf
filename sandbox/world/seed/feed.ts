import { photos } from '../../assets/photos';
import { artists } from '../artists';
import type { Clock } from '../clock';

/** What an artist has posted to all fans. */
export interface FeedPost {
  id: number;
  artistId: string;
  body: string;
  createdAt: string;
  url?: string;
  images: { thumbnail: string; original: string }[];
  /** Likes of fans who are not in the sandbox. */
  otherLikes: number;
  /** Ids of the people who like it. */
  likedBy: Set<number>;
}

const HOUR = 60 * 60 * 1000;
const PAGE = 'https://example.com';

/** Text, number of pictures, and the address of a page where there is one; newest first. */
type Draft = readonly [body: string, pictures: number, url?: string];

const drafts: Record<string, readonly Draft[]> = {
  vellora: [
    ['Soundcheck is done. See you in a few hours!', 1],
    ['오늘도 와 줘서 고마워요. 조심히 들어가요', 3],
    ['Five of us, one very small dressing room.', 5],
    ['The film for “Tide” is out. Watch it with the sound up!', 1, `${PAGE}/vellora/tide`],
    ['', 2],
    ['Senoa has been awake since four. Nobody knows why, Senoa least of all.', 0],
    ['연습실 불 끄기 전에 한 장. 내일 봐요!', 1],
    ['We counted your letters last night. We stopped at nine hundred and made tea.', 4],
    ['Rain on the roof, guitar in the corner, one new song. That is all we may say.', 0],
    ['A few pictures from the road, in no order at all.', 7],
    ['Thank you for singing the last chorus for us. We have it on tape.', 2],
    ['Tovelle baked. We were all surprised, the oven too.', 1],
    ['신곡 안무 영상이 올라왔어요! 따라 하다가 다치지 않기', 1, `${PAGE}/vellora/practice`],
    ['Mireth lost a bet. Details follow.', 0],
    ['Here are the details.', 3],
    ['First snow! We were late for everything today.', 2],
    ['The stage is being built while we write this. It is bigger than we thought.', 1],
    ['Which song should open the concert? You know where to vote.', 0],
    ['무대 뒤는 늘 이래요.', 6],
    ['Ilvane reads your comments aloud on every drive. With voices.', 0],
    ['Good morning from five people who are not awake yet.', 1],
    ['Three days off. We met anyway.', 4],
    ['생일 축하해 준 모두에게 고마워요. 케이크는 벌써 없어요', 2],
    ['Fitting day. Yorune will not take the coat off again.', 1],
    ['We wrote a song in the train today, and none of us had a pen.', 0],
    ['The view from the last row. We wanted to see what you see.', 1],
    ['비행기 창가 자리는 가위바위보로 정했어요.', 2],
    ['“Aurora” is one year old today. So are all our scars from that video.', 3],
    ['Dinner after the show: noodles, twice.', 1],
    ['Somebody left a scarf in the front row. It is safe, and it smells of popcorn.', 0],
    ['We say thank you a lot. We mean it each time.', 2],
    ['새 프로필 사진 촬영하는 날! 눈 감은 사진만 백 장.', 5],
    ['Hello. Is this thing on?', 1],
    ['Our first post here. We will be back, and often.', 1],
  ],
  ondrel: [
    ['Harbour at six, before anybody was awake.', 1],
    ['바닷바람에 머리 다 망가졌지만 괜찮아요.', 2],
    ['New strings on everything. Kestan’s fingers hurt.', 0],
    ['Last night in three pictures.', 3],
    ['We are slow writers. Thank you for waiting.', 0],
  ],
};

function postsOf(artistId: string, clock: Clock): FeedPost[] {
  const album = photos.filter(({ artist }) => artist === artistId);
  let taken = 0;
  return (drafts[artistId] ?? []).map(([body, pictures, url], index) => ({
    id: 0,
    artistId,
    body,
    url,
    // The first is minutes old; further down the days lie further apart.
    createdAt: clock.iso(-(0.2 + index * 9 + index ** 2 * 1.5) * HOUR),
    images: Array.from({ length: pictures }, () => {
      const { thumbnail, image } = album[taken++ % album.length]!;
      // One that stands alone fills the width of the screen.
      return { thumbnail: pictures === 1 ? image : thumbnail, original: image };
    }),
    otherLikes: 900 + ((index * 7919) % 24_000),
    likedBy: new Set(),
  }));
}

export const createFeed = (clock: Clock): FeedPost[] =>
  artists
    .flatMap(({ id }) => postsOf(id, clock))
    .map((post, index) => ({ ...post, id: 301 + index }));
