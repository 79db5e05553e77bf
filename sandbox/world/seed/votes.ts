import { PollType, SolvaneType } from '@/domain/votes/records';
import { votePicture, type VotePicture } from '../../assets/votePictures';
import type { LocalText } from '../../http/language';
import { requireArtist } from '../artists';
import { DAY, type Clock } from '../clock';
import type { Choice, FanVote } from '../votes';

const HOUR = DAY / 24;

type ChoiceDraft = Omit<Choice, 'id'>;

interface PollDraft {
  title: LocalText;
  image: string;
  /** Its start, end and reveal, in days from now. */
  days: readonly [start: number, end: number, reveal: number];
  choices: ChoiceDraft[];
}

interface VoteDraft extends Pick<FanVote, 'title' | 'description' | 'banner'> {
  artistId: string;
  type?: string;
  /** Without polls, its start and end. */
  days?: readonly [start: number, end: number];
  isCalledOff?: boolean;
  body?: FanVote['body'];
  polls: PollDraft[];
}

const text = (en: string, ko: string): LocalText => ({ en, ko });
const photo = (artistId: string, no: number) =>
  `/assets/photos/${artistId}-${String(no).padStart(2, '0')}.webp`;

const memberOf = (artistId: string, name: string) =>
  requireArtist(artistId).members.find((member) => member.name === name)!;

const member = (
  picture: VotePicture,
  name: string,
  description: LocalText,
  story = description,
): ChoiceDraft => ({
  title: text(name, name),
  description,
  story,
  image: votePicture(picture),
});

const thing = (title: LocalText, image: string, description: LocalText): ChoiceDraft => ({
  title,
  description,
  story: description,
  image,
});

const singer = text('Vocals', '보컬');
const dancer = text('Dance', '댄스');

/** Two members as one choice. */
function duo(picture: VotePicture, title: LocalText, sings: string, dances: string): ChoiceDraft {
  const slots = [
    { name: singer, choice: sings, image: memberOf('vellora', sings).profileImage },
    { name: dancer, choice: dances, image: memberOf('vellora', dances).profileImage },
  ];
  const description = text(`${sings} sings, ${dances} dances`, `노래 ${sings}, 춤 ${dances}`);
  return { title, description, story: description, image: votePicture(picture), slots };
}

const duos = () => [
  duo('duo-night-ferry', text('Night Ferry', '나이트 페리'), 'Ilvane', 'Mireth'),
  duo('duo-paper-moon', text('Paper Moon', '페이퍼 문'), 'Yorune', 'Tovelle'),
  duo('duo-half-past-gold', text('Half Past Gold', '하프 패스트 골드'), 'Senoa', 'Ilvane'),
];

const songs = (): ChoiceDraft[] => [
  thing(
    text('Tide', '타이드'),
    votePicture('song-tide'),
    text('Slow, then very loud', '천천히, 그러다 아주 크게'),
  ),
  thing(
    text('Ember', '엠버'),
    votePicture('song-ember'),
    text('Bring your light sticks', '응원봉은 필수'),
  ),
  thing(
    text('Glass Garden', '글래스 가든'),
    votePicture('song-glass-garden'),
    text('Five voices, no band', '반주 없이 다섯 목소리'),
  ),
  thing(
    text('Last Train Home', '막차'),
    votePicture('song-last-train-home'),
    text('Never played live before', '무대에서는 처음'),
  ),
];

const grand: VoteDraft = {
  artistId: 'vellora',
  type: SolvaneType.GRAND_SOLVANE,
  title: text('Who opens the winter concert alone?', '겨울 콘서트의 첫 무대, 누가 혼자 열까요?'),
  description: text(
    'One light, one microphone, one of them. Whoever you choose opens all three nights with a song of their own.',
    '조명 하나, 마이크 하나, 그리고 한 사람. 여러분이 고른 멤버가 사흘 밤의 첫 곡을 혼자 부릅니다. 어떤 노래인지는 그날 밤 무대에서 처음 들려드릴게요. 끝까지 함께해 주세요.',
  ),
  banner: votePicture('winter-concert'),
  body: (say, url) => [
    { type: 'heading', align: 'center', text: say(text('Three minutes alone', '혼자만의 3분')) },
    {
      type: 'text',
      align: 'center',
      text: say(
        text(
          'Every winter the five of them walk on together. This year one goes first, and the others listen from the wings.',
          '겨울마다 다섯이 함께 무대에 올랐어요. 올해는 한 사람이 먼저 나가고, 나머지는 무대 옆에서 듣습니다.',
        ),
      ),
    },
    { type: 'spacing', height: 24 },
    { type: 'image', imageUrl: url + photo('vellora', 8), height: 250 },
    { type: 'spacing', height: 24 },
    {
      type: 'heading',
      align: 'start',
      text: say(text('A look into the rehearsal', '연습실 엿보기')),
    },
    {
      type: 'video',
      videoUrl: `${url}/assets/clip-vellora.mp4`,
      thumbnailImageUrl: url + photo('vellora', 7),
      allowFullScreen: true,
      useController: true,
    },
    { type: 'spacing', height: 16 },
    {
      type: 'text',
      align: 'start',
      text: say(
        text(
          'Senoa hosts the evening and stays out of it. She has a favourite and will not say who.',
          '세노아는 진행을 맡아 후보에서 빠졌어요. 응원하는 사람은 있지만 비밀이래요.',
        ),
      ),
    },
  ],
  polls: [
    {
      title: text('The first voice of the night', '그날 밤의 첫 목소리'),
      image: votePicture('winter-concert'),
      days: [-2, 5, 6],
      choices: [
        member(
          'winter-concert-ilvane',
          'Ilvane',
          text('With a piano', '피아노와 함께'),
          text('“I would start before the lights do.”', '“조명보다 먼저 시작할래요.”'),
        ),
        member(
          'winter-concert-tovelle',
          'Tovelle',
          text('With a loop pedal', '루프 페달과 함께'),
          text('“Nobody will notice that I am alone.”', '“혼자인 줄 아무도 모를걸요.”'),
        ),
        member(
          'winter-concert-mireth',
          'Mireth',
          text('With a guitar', '기타와 함께'),
          text('“I lost a bet. I want to win this.”', '“내기는 졌지만 이건 이기고 싶어요.”'),
        ),
        member(
          'winter-concert-yorune',
          'Yorune',
          text('With nothing at all', '아무것도 없이'),
          text('“Only you and me, and the last row.”', '“여러분과 나, 그리고 맨 뒷줄까지.”'),
        ),
      ],
    },
  ],
};

/** A vote with one poll, told in few words. */
const single = (
  artistId: string,
  title: LocalText,
  description: LocalText,
  image: string,
  days: PollDraft['days'],
  choices: ChoiceDraft[],
  more: Partial<VoteDraft> = {},
): VoteDraft => ({
  artistId,
  title,
  description,
  banner: image,
  polls: [{ title, image, days, choices }],
  ...more,
});

const event = { type: SolvaneType.EVENT_SOLVANE };
const cakes = () => [
  thing(
    text('Strawberry cake', '딸기 케이크'),
    votePicture('dessert-strawberry-cake'),
    text('She has done it before', '해 본 적 있어요'),
  ),
  thing(
    text('Coffee jelly', '커피 젤리'),
    votePicture('dessert-coffee-jelly'),
    text('Mireth asked for it', '미레스의 부탁'),
  ),
];
const scenes = () => [
  thing(text('On the roof', '옥상에서'), photo('vellora', 1), text('At dusk', '해 질 녘')),
  thing(
    text('In the snow', '눈 속에서'),
    photo('vellora', 2),
    text('Yorune was freezing', '요루네는 꽁꽁'),
  ),
  thing(
    text('Backstage', '무대 뒤'),
    photo('vellora', 3),
    text('Minutes before the show', '공연 몇 분 전'),
  ),
];

// The newest first, as the app lists them. Ids follow from the order.
const drafts: readonly VoteDraft[] = [
  grand,
  {
    artistId: 'vellora',
    type: SolvaneType.GRAND_SOLVANE,
    title: text('Three duos for the spring single', '봄 싱글을 부를 세 듀오'),
    description: text(
      'One sings, one dances. A new pair every week.',
      '한 명은 노래, 한 명은 춤. 매주 새로운 듀오.',
    ),
    banner: votePicture('spring-duos'),
    polls: [
      {
        title: text('The first duo', '첫 번째 듀오'),
        image: votePicture('duo-night-ferry'),
        days: [-10, -5, -4],
        choices: duos(),
      },
      {
        title: text('The second duo', '두 번째 듀오'),
        image: votePicture('duo-paper-moon'),
        days: [-3, 3, 4],
        choices: duos(),
      },
      {
        title: text('The third duo', '세 번째 듀오'),
        image: votePicture('duo-half-past-gold'),
        days: [5, 10, 11],
        choices: duos(),
      },
    ],
  },
  single(
    'vellora',
    text('The cover of the photo book', '포토북 표지'),
    text('Three pictures made it this far.', '세 장이 여기까지 왔어요.'),
    votePicture('photo-book'),
    [-4, -0.125, 1],
    scenes(),
  ),
  {
    artistId: 'vellora',
    title: text('What shall we ask you next?', '다음에는 무엇을 물어볼까요?'),
    description: text('The next vote is being prepared.', '다음 투표를 준비하고 있어요.'),
    banner: votePicture('next-question'),
    days: [-1, 20],
    polls: [],
  },
  single(
    'vellora',
    text('What does Tovelle bake on air?', '토벨이 방송에서 구울 디저트는?'),
    text('She bakes whatever wins, live.', '이긴 메뉴를 생방송에서 구워요.'),
    votePicture('dessert'),
    [2, 4, 5],
    cakes(),
    event,
  ),

  single(
    'vellora',
    text('The last song of the tour', '투어의 마지막 곡'),
    text('The one that everybody sings.', '모두가 함께 부르는 노래.'),
    votePicture('last-song'),
    [-30, -22, -21],
    songs(),
    { type: SolvaneType.GRAND_SOLVANE },
  ),
  {
    artistId: 'vellora',
    title: text('Two duos for the autumn show', '가을 공연의 두 듀오'),
    description: text(
      'Chosen by you, rehearsed in a week.',
      '여러분이 고르고 일주일 만에 연습한 무대.',
    ),
    banner: votePicture('autumn-duos'),
    polls: [
      {
        title: text('Saturday', '토요일'),
        image: votePicture('duo-half-past-gold'),
        days: [-60, -55, -54],
        choices: duos(),
      },
      {
        title: text('Sunday', '일요일'),
        image: votePicture('duo-night-ferry'),
        days: [-53, -48, -47],
        choices: duos(),
      },
    ],
  },
  single(
    'vellora',
    text('A picnic with the band', '멤버들과 소풍'),
    text('Called off: it rained for a week.', '일주일 내내 비가 와서 취소됐어요.'),
    votePicture('picnic'),
    [-75, -70, -69],
    cakes(),
    { ...event, isCalledOff: true },
  ),
  single(
    'vellora',
    text('A letter\nto the last row\nof the hall', '맨 뒷줄에\n앉은 당신에게\n보내는 편지'),
    text('Who writes it?', '누가 쓸까요?'),
    votePicture('letter'),
    [-90, -84, -83],
    [
      member('letter-senoa', 'Senoa', text('In blue ink', '파란 잉크로')),
      member('letter-ilvane', 'Ilvane', text('With drawings', '그림과 함께')),
    ],
  ),
  single(
    'vellora',
    text('The colour of the new light stick', '새 응원봉의 색'),
    text('Each of them has a colour in mind.', '다섯 명이 저마다 떠올린 색이 있어요.'),
    votePicture('light-stick'),
    [-120, -112, -111],
    [
      member('light-stick-yorune', 'Yorune', text('Sea green', '바다 초록')),
      member('light-stick-tovelle', 'Tovelle', text('Ice blue', '얼음 파랑')),
      member('light-stick-mireth', 'Mireth', text('Rose', '장미색')),
    ],
    event,
  ),
  single(
    'vellora',
    text('A picture for the train', '열차에 걸릴 사진'),
    text('It rode around the city for a month.', '한 달 동안 도시를 돌았어요.'),
    votePicture('train-picture'),
    [-150, -143, -142],
    scenes(),
  ),
  single(
    'vellora',
    text('The first song, one year on', '1년 뒤, 첫 곡'),
    text('Our very first vote.', '우리의 첫 투표.'),
    votePicture('first-song'),
    [-200, -190, -189],
    songs(),
    { type: SolvaneType.GRAND_SOLVANE },
  ),

  single(
    'ondrel',
    text('Who takes the helm of the harbour show?', '항구 공연의 키는 누가 잡을까요?'),
    text('The captain chooses every song.', '선장이 모든 곡을 고릅니다.'),
    votePicture('harbour-show'),
    [-1, 6, 7],
    [
      member(
        'harbour-show-caswen',
        'Caswen',
        text('Ballads, then more ballads', '발라드, 그리고 또 발라드'),
      ),
      member(
        'harbour-show-tevrin',
        'Tevrin',
        text('Everything at double speed', '전부 두 배 빠르게'),
      ),
      member('harbour-show-rhovan', 'Rhovan', text('Only what nobody knows', '아무도 모르는 곡만')),
    ],
    { type: SolvaneType.GRAND_SOLVANE },
  ),
];

/** How the votes work, for those that say nothing more. */
const howItWorks =
  (image: string): FanVote['body'] =>
  (say, url) => [
    { type: 'heading', align: 'start', text: say(text('How it works', '참여 방법')) },
    {
      type: 'text',
      align: 'start',
      text: say(
        text(
          'Each VUNO is one vote. Choose, send your VUNO, and come back when the votes have been counted.',
          'VUNO 하나가 한 표예요. 후보를 고르고 VUNO를 보낸 뒤, 집계가 끝나면 결과를 확인하세요.',
        ),
      ),
    },
    { type: 'spacing', height: 24 },
    { type: 'image', imageUrl: url + image, height: 375 },
  ];

/** The votes of all artists. Ids of votes, polls and choices differ, and none is a number of the chain. */
export function planVotes(clock: Clock): FanVote[] {
  // Votes begin and end on the hour.
  const today = Math.floor(clock.now() / HOUR) * HOUR;
  let pollCount = 0;
  return drafts.map(({ polls: pollDrafts, days = [0, 0], ...draft }, index) => {
    const polls = pollDrafts.map(({ days: [start, end, reveal], choices, ...poll }) => {
      pollCount += 1;
      const id = 7000 + pollCount;
      return {
        ...poll,
        id,
        onChain: pollCount,
        vunoTokenId: requireArtist(draft.artistId).vunoTokenId,
        startAt: today + start * DAY,
        endAt: today + end * DAY,
        revealAt: today + reveal * DAY,
        choices: choices.map((choice, place) => ({ ...choice, id: id * 10 + place + 1 })),
      };
    });
    return {
      type: 'solvane',
      isCalledOff: false,
      body: howItWorks(draft.banner),
      ...draft,
      id: 501 + index,
      pollType: polls[0]?.choices[0]?.slots ? PollType.COMBINATION : PollType.SINGLE,
      startAt: polls[0]?.startAt ?? today + days[0] * DAY,
      endAt: polls.at(-1)?.endAt ?? today + days[1] * DAY,
      polls,
    };
  });
}
