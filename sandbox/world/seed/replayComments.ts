/*
 * Builds the comments that stand under two replays at start. Two tables give a second and a text
 * per line; writeFirstComments joins them into one list, Ilvane's before Mireth's, and makes a
 * ReplayComment of each line. The position in that joined list decides id, author, time, likes and
 * reports, so inserting or moving a line shifts the later ones against the index constants.
 * Authors are looked up in People, which must therefore be filled first.
 */
import { DAY, type Clock } from '../clock';
import type { People } from '../people';
import { fans } from './fans';
import { replays } from './replays';

/** What somebody wrote about one moment of a replay. */
export interface ReplayComment {
  id: number;
  replayId: number;
  authorId: number;
  text: string;
  timeMarker: number;
  createdAt: string;
  /** Likes of fans who are not in the sandbox. */
  otherLikes: number;
  likedBy: Set<number>;
  reportedBy: Set<number>;
  /** How many reports hide it. */
  hiddenFrom: number;
}

/** The second that it is about, and the text. Oldest first. */
type Line = readonly [timeMarker: number, text: string];

/**
 * Positions count from zero: 17 is the line at second 512, 40 the one at 1733, 62 the one at 3725.
 * The last marker, 3790, still lies within the replay's 24 * 159 = 3816 seconds.
 */
const aboutIlvane: readonly Line[] = [
  [4, 'She waved at us before the sound was on. I waved back.'],
  [12, '시작하자마자 웃는 거 반칙이야'],
  [31, 'the lamp behind her is from the shop trip video!!'],
  [48, 'この時間のために一週間がんばった'],
  [65, 'Minute one and I have already replayed it three times.'],
  [97, '머리핀 별 모양 너무 귀여워요'],
  [120, 'Nothing planned, she says, and then two hundred songs follow.'],
  [154, 'Who else had to pause here to breathe'],
  [188, '여기서 노래 흥얼거리는 거 신곡 아니야?'],
  [189, 'That is the new song. That has to be the new song.'],
  [233, '猫の話、もう一回聞きたい'],
  [260, 'Her cat has better manners than my whole family.'],
  [301, '고양이 이름 드디어 공개!!!'],
  [342, 'I was eating noodles at the same moment. We are the same person.'],
  [377, 'Watching this on the night bus. The driver wants to know who she is.'],
  [415, '라면 먹는 소리 ASMR 인정'],
  [468, 'She reads comments like bedtime stories.'],
  [512, '내 댓글 읽어줬어요 저 지금 울어요'],
  [513, 'congratulations to whoever that was, from all of us'],
  [569, 'あくびまでかわいいのはずるい'],
  [604, '10분 4초, 기억해 두세요'],
  [655, 'The guitar comes out. Headphones on, everybody.'],
  [661, '기타 나온다'],
  [702, 'One string is out of tune and it is still the best thing I heard today.'],
  [748, '이 부분만 한 시간 반복 재생 중'],
  [803, 'She forgot the second verse and made up a better one.'],
  [859, '가사 까먹고 웃는 거 ㅋㅋㅋㅋㅋ'],
  [921, 'ここで一緒に歌った人、手を挙げて'],
  [977, 'My mother walked in here and stayed until the end.'],
  [1040, '엄마랑 같이 보는 중'],
  [1102, 'Wait, is that Mireth in the doorway?'],
  [1104, '미레스 지나갔다!!! 문 뒤에!!!'],
  [1109, 'Mireth steals a biscuit and leaves. Queen.'],
  [1188, 'The way she says “my people”. Yes. Yours.'],
  [1263, '전화 온 거 무시하는 눈빛'],
  [1340, 'That was Senoa calling. It is always Senoa calling.'],
  [1421, '眠れない夜に見ています。ありがとう。'],
  [1495, 'I had a bad week. This minute fixed about half of it.'],
  [1577, '이 말 듣고 위로받았어요. 고마워요, 일바네.'],
  [1650, 'Writing this down for the next exam.'],
  [1733, '시험 전날인데 왜 여기 있지 나'],
  [1819, 'Tour stories! The one with the suitcase!'],
  [1902, '가방 얘기 세 번째인데 매번 결말이 달라요'],
  [1985, 'The suitcase gets bigger every time she tells it.'],
  [2071, 'スーツケースの話、毎回大きくなってる'],
  [2160, 'Somebody please draw this.'],
  [2244, '그림 그려서 올릴게요, 내일까지!'],
  [2330, 'Half of it is over and I am not ready.'],
  [2419, '벌써 절반이라니'],
  [2507, 'The tea has been cold since minute nine. She drinks it anyway.'],
  [2596, '차 식었어요 언니…'],
  [2688, 'Dance practice in slippers. Art.'],
  [2701, '슬리퍼 신고 안무 추는 사람 처음 봄'],
  [2790, 'The neighbours have knocked twice by my count.'],
  [2884, 'ご近所さんもファンになったはず'],
  [2975, '조용히 하라는 쪽지 ㅋㅋㅋ 진짜였어'],
  [3069, 'If you only watch one minute, watch this one.'],
  [3164, '여기 눈물 버튼 주의'],
  [3262, 'She thanked the people who watch later. That is us. Hello!'],
  [3360, '나중에 보는 사람까지 챙겨주는 거 봐'],
  [3461, 'Five more minutes, she said. Twenty minutes ago.'],
  [3563, '끝내기 싫은 거 다 티 나요'],
  [3725, '1:02:05. That smile. Good night.'],
  [3760, 'おやすみなさい、イルヴァネ'],
  [3790, '다음 방송도 꼭 올게요!'],
];

/**
 * These follow 65 lines about Ilvane, so they take positions 65 to 67 and ids 7066 to 7068.
 */
const aboutMireth: readonly Line[] = [
  [21, 'A bet is a bet. We thank whoever won it.'],
  [74, '목소리 뭐야… 내기 매일 졌으면'],
  [233, '三回目のサビで泣きました'],
];

const FAN = 'fan';
/** Without a picture. */
const KEYHOLDER = 'linked';
/** Who wrote some of the lines about Ilvane; the others take turns. */
const writers: Readonly<Record<number, string>> = { 17: FAN, 40: FAN, 58: KEYHOLDER, 61: FAN };
/**
 * Its limit is one instead of three and it has no report yet, so the first report reaches the
 * limit.
 */
const HIDDEN_BY_ONE_REPORT = 62;
/**
 * Starts with one report against a limit of three.
 */
const REPORTED_BY_FAN = 60;
const LIKED_BY_FAN = [56, 63];
const MANY_LIKES: Readonly<Record<number, number>> = { 3: 12_345, 20: 4_821, 31: 9_999, 45: 1_204 };

/** Fans of the artist write in their own language. */
function writerOf(text: string, index: number): string {
  // Hangul is tested first, then hiragana; a text with neither counts as English, even one in
  // katakana alone.
  const language = /[가-힣]/.test(text) ? 'ko' : /[ぁ-ん]/.test(text) ? 'ja' : 'en';
  // Each language used needs a fan who follows Vellora: with none, the remainder below is NaN and
  // reading the name throws. With four, position 6 gives 30 % 4 = 2, the third fan.
  const able = fans.filter((fan) => fan.follows.vellora && fan.language === language);
  return writers[index] ?? able[(index * 5) % able.length]!.name;
}

/** What stands below the replays when the sandbox starts. */
export function writeFirstComments(people: People, clock: Clock): ReplayComment[] {
  const idOf = (name: string) => people.byEmail(`${name}@tavio.test`)!.id;
  // Taken by place, not by id: a new replay at the top of the list would receive Ilvane's lines.
  const [ofIlvane, ofMireth] = replays;
  const lines = [
    ...aboutIlvane.map((line) => ({ replay: ofIlvane!, line })),
    ...aboutMireth.map((line) => ({ replay: ofMireth!, line })),
  ];
  // Comments are 35 minutes apart, counted from the replay's time. Position 64 comes 2275 minutes
  // after it, about ten hours before now, since that replay is two days old. Likes without a fixed
  // number run from 0 to 22: position 4 gives 28 % 23 = 5.
  return lines.map(({ replay, line: [timeMarker, text] }, index) => ({
    id: 7001 + index,
    replayId: replay.id,
    authorId: idOf(writerOf(text, index)),
    text,
    timeMarker,
    createdAt: clock.iso(-replay.daysAgo * DAY + (index + 1) * 35 * 60_000),
    otherLikes: MANY_LIKES[index] ?? (index * 7) % 23,
    likedBy: new Set(LIKED_BY_FAN.includes(index) ? [idOf(FAN)] : []),
    reportedBy: new Set(index === REPORTED_BY_FAN ? [idOf(FAN)] : []),
    hiddenFrom: index === HIDDEN_BY_ONE_REPORT ? 1 : 3,
  }));
}
