/** One of the many who fill searches, rankings, votes, feeds and comments. */
export interface Fan {
  /** Their address is this name "@tavio.test", their picture "fan-" and this name. */
  name: string;
  /**
   * Chats show this as the writer's name, while accounts are looked up by the other name. It may
   * be in any script; the longest here has 15 characters.
   */
  nickname: string;
  /**
   * Year, month and day, without a time.
   */
  birth: string;
  /**
   * Decides what the fan says in chats, because a line goes only to writers whose language is
   * exactly the same as its own.
   */
  language: string;
  /**
   * Comes together with the language from one of the constants below, so the two fit each other.
   */
  country: string;
  /** How many days they have followed each artist. */
  follows: Readonly<Record<string, number>>;
  /**
   * May be empty, as it is for one of the fans.
   */
  statusMessage: string;
  /** Cards and tokens of each artist whom they follow. */
  cards: number;
  /**
   * Given in full for each followed artist, not divided among them: 860 with two artists means 860
   * of the one and 860 of the other.
   */
  vuno: number;
}

/**
 * Spread into the entries below, so that language and country are set as a pair.
 */
const korean = { language: 'ko', country: 'KR' };
const english = { language: 'en', country: 'US' };
const japanese = { language: 'ja', country: 'JP' };

/**
 * Each name needs an account under its address, since the chats, wallets and grids look it up
 * without a check for a missing person. The first gifts and the completed grids also refer to some
 * of these names directly, so renaming or removing a fan means changing those lists as well. The
 * order matters to the chats, which choose a speaker by position.
 */
export const fans: readonly Fan[] = [
  {
    name: 'haneul',
    nickname: '하늘우체통',
    birth: '2004-02-11',
    ...korean,
    follows: { vellora: 410, ondrel: 220 },
    statusMessage: '오늘도 로어라이트',
    cards: 34,
    vuno: 860,
  },
  {
    name: 'paperwhale',
    nickname: 'paperwhale',
    birth: '1999-08-30',
    ...english,
    follows: { vellora: 380 },
    statusMessage: 'Will trade two Tovelles for one good night’s sleep',
    cards: 29,
    vuno: 540,
  },
  {
    name: 'tidepool',
    nickname: 'tidepool77',
    birth: '2001-05-17',
    ...english,
    follows: { ondrel: 300, vellora: 40 },
    statusMessage: 'Undertow since the harbour show',
    cards: 22,
    vuno: 410,
  },
  {
    name: 'dalgyal',
    nickname: '달걀말이장인',
    birth: '1996-12-03',
    ...korean,
    follows: { vellora: 355 },
    statusMessage: '세노아가 웃으면 나도 웃음',
    cards: 19,
    vuno: 1200,
  },
  {
    name: 'mosslamp',
    nickname: 'mosslamp',
    birth: '2005-03-22',
    ...english,
    follows: { vellora: 260 },
    statusMessage: '',
    cards: 17,
    vuno: 95,
  },
  {
    name: 'aurora',
    // As long as nicknames may be.
    nickname: '오로라보러북쪽끝까지걸어간사람',
    birth: '2002-10-09',
    ...korean,
    follows: { vellora: 330, ondrel: 330 },
    statusMessage: '아직 걷는 중',
    cards: 14,
    vuno: 300,
  },
  {
    name: 'sango',
    nickname: 'さんご便り',
    birth: '2000-07-28',
    ...japanese,
    follows: { vellora: 190 },
    statusMessage: 'ヨルネの歌で目がさめる',
    cards: 12,
    vuno: 260,
  },
  {
    name: 'velvetradio',
    nickname: 'VelvetRadio',
    birth: '1994-04-01',
    ...english,
    follows: { ondrel: 280 },
    statusMessage: 'Requests after midnight only',
    cards: 11,
    vuno: 720,
  },
  {
    name: 'pado',
    nickname: '파도소리수집',
    birth: '2003-09-14',
    ...korean,
    follows: { ondrel: 260, vellora: 120 },
    statusMessage: '바다 대신 언더토',
    cards: 9,
    vuno: 180,
  },
  {
    name: 'tidekeeper',
    nickname: 'tidekeeper',
    birth: '2006-01-19',
    ...english,
    follows: { vellora: 75 },
    statusMessage: 'New here, be kind',
    cards: 6,
    vuno: 60,
  },
  {
    name: 'gureum',
    nickname: '구름한스푼',
    birth: '2005-11-25',
    ...korean,
    follows: { vellora: 140 },
    statusMessage: '미레스 앞자리 기원',
    cards: 5,
    vuno: 140,
  },
  {
    name: 'inkfern',
    nickname: 'inkfern',
    birth: '1998-06-06',
    ...english,
    follows: { vellora: 30, ondrel: 12 },
    statusMessage: 'I draw them, badly',
    cards: 3,
    vuno: 25,
  },
];
