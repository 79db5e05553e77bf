/*
 * Lists the posts of three artists as plain data, newest first. The seeding of the rooms walks
 * through each list and turns an entry into a post: it looks the author up by name, resolves the
 * media names to paths, and counts the hours back from the sandbox clock. The position in a list
 * matters as well, because it picks the comments below the post. The set of English writers
 * decides which language is stored with a member's posts, comments and replies, while the texts
 * themselves come in both languages.
 */
import type { AspectRatio } from '@/domain/rooms/vocabulary';

/** What a member has posted, as it is written down here. */
export interface FirstPost {
  /**
   * Must match the member's name with the artist exactly. A name that is not found raises no
   * error: the post is published under the former member's name with the artist's picture. The
   * same name is looked up among the English writers, so a misspelt Tovelle would also be stored
   * as Korean.
   */
  by: string;
  /**
   * Hours before the sandbox clock, so 2 * DAY + 6 means 54 hours ago. The age also sets the room
   * for the discussion: comments spread over four hours at most, and over less if the post is
   * younger, as with the first one, which is three hours old.
   */
  hoursAgo: number;
  /**
   * One shape for the whole post, not one per picture. The posts here that have media set it, and
   * the ones with text alone leave it out.
   */
  ratio?: AspectRatio;
  /** Names of the rooms' pictures and, with ".mp4", of their clips. */
  media?: readonly string[];
  /**
   * May be empty, but not left out: the beach post by Tovelle has an empty text in both languages
   * and consists of its picture alone.
   */
  en: string;
  /**
   * The stored language of a post whose author is not among the English writers, the former member
   * included.
   */
  ko: string;
}

/** They write in English; the others write in Korean. */
export const writesEnglish: ReadonlySet<string> = new Set(['Tovelle', 'Yorune', 'Tevrin']);

/** She has left the group, and her channel is gone. */
export const FORMER_MEMBER = 'Haelin';

/**
 * In hours, to go with hoursAgo, so 7 * DAY is 168. The DAY of the clock module is in milliseconds
 * and must not be mixed with this one.
 */
const DAY = 24;

/**
 * The entry at the top receives the long list of comments, whatever its age, so a new post belongs
 * there only if it is the newest. Putting one in anywhere also moves the short lists of the posts
 * after it by one. The former member's post has position 13 and gets short list 13 % 5 = 3, in
 * which the post's author has a comment of her own.
 */
export const postsOfVellora: readonly FirstPost[] = [
  {
    by: 'Ilvane',
    hoursAgo: 3,
    ratio: '3:4',
    media: ['ilvane-mirror'],
    en: 'Practice room, fourteenth try. My legs have handed in their notice. 🫠',
    ko: '연습실, 열네 번째. 다리가 사직서를 냈어요. 🫠',
  },
  {
    by: 'Mireth',
    hoursAgo: 20,
    ratio: '1:1',
    media: ['mireth-cake', 'mireth-cake.mp4', 'mireth-cake-done'],
    en: 'I baked. Nobody helped. You can tell, but it tastes like a birthday.',
    ko: '제가 구웠어요. 아무도 안 도와줬어요. 티는 나지만 맛은 생일이에요.',
  },
  {
    by: 'Yorune',
    hoursAgo: 30,
    en: 'Things I learned this week: 1. You can sleep standing up if the van is full enough. 2. Senoa talks to her plant in three languages, and it answers in none. 3. If forty thousand of you hum the second verse, I forget the words, and then I don’t mind at all. 🌊✨ Thank you for last night. I read your letters on the way home until the battery gave up, and then I read them again by the light of a vending machine.',
    ko: '이번 주에 배운 것: 1. 밴이 꽉 차면 서서도 잘 수 있다. 2. 세노아는 화분한테 세 나라 말로 말을 걸고, 화분은 한마디도 안 한다. 3. 여러분 사만 명이 2절을 흥얼거리면 저는 가사를 까먹고, 그래도 하나도 안 아쉽다. 🌊✨ 어젯밤 고마워요. 집에 가는 길에 배터리가 나갈 때까지 편지를 읽었고, 그다음엔 자판기 불빛으로 또 읽었어요.',
  },
  {
    by: 'Tovelle',
    hoursAgo: 2 * DAY + 6,
    ratio: '4:3',
    media: ['tovelle-mireth-backstage'],
    en: 'Mireth chose the songs, I chose the order, we are both right. The whole list: https://example.com/vellora/backstage',
    ko: '노래는 미레스가, 순서는 제가 골랐고, 둘 다 맞았어요. 전체 목록: https://example.com/vellora/backstage',
  },
  {
    by: 'Senoa',
    hoursAgo: 3 * DAY,
    ratio: '3:4',
    media: ['senoa-umbrella'],
    en: 'One umbrella.\nFive people.\nGuess who is wet.',
    ko: '우산 하나.\n사람 다섯.\n누가 젖었게요.',
  },
  {
    by: 'Yorune',
    hoursAgo: 4 * DAY,
    ratio: '1:1',
    media: ['yorune-noodles'],
    en: 'It is only midnight if you look at the clock.',
    ko: '시계를 보지 않으면 자정이 아니에요.',
  },
  {
    by: 'Ilvane',
    hoursAgo: 5 * DAY,
    ratio: '4:3',
    media: ['ilvane-lyrics'],
    en: 'I crossed out the second verse eleven times. The first version was about the sea, the fifth about a bus that never came, and the ninth was a shopping list, honestly. What stayed is a single line that I wrote on the back of a receipt while waiting for rice cakes. I can’t tell you which one yet, but when you hear it, you will smell sesame oil.',
    ko: '2절을 열한 번이나 지웠어요. 처음에는 바다 이야기였고, 다섯 번째는 오지 않는 버스 이야기였고, 아홉 번째는 솔직히 장보기 목록이었어요. 결국 남은 건 떡볶이를 기다리면서 영수증 뒷면에 적은 한 줄뿐이에요. 어떤 줄인지는 아직 말할 수 없지만, 들으면 어디선가 참기름 냄새가 날 거예요. 조금만 더 기다려 주세요. 이번에는 정말로, 끝까지 다 쓸게요.',
  },
  {
    by: 'Tovelle',
    hoursAgo: 7 * DAY,
    ratio: '3:4',
    media: ['tovelle-beach'],
    en: '',
    ko: '',
  },
  {
    by: 'Mireth',
    hoursAgo: 8 * DAY,
    ratio: '3:4',
    media: ['mireth-hat'],
    en: 'The hat is buying me.',
    ko: '모자가 저를 사는 중이에요.',
  },
  {
    by: 'Senoa',
    hoursAgo: 10 * DAY,
    ratio: '1:1',
    media: ['senoa-plant'],
    en: 'Her first leaf! I cried a little. The plant was very brave.',
    ko: '첫 잎이 나왔어요! 조금 울었어요. 화분은 아주 씩씩했어요.',
  },
  {
    by: 'Yorune',
    hoursAgo: 11 * DAY,
    ratio: '4:3',
    media: ['yorune-arena', 'yorune-arena.mp4'],
    en: 'This is what it looks like before you come in. It is a very large room and it misses you.',
    ko: '여러분이 들어오기 전에는 이런 모습이에요. 아주 큰 방이고, 여러분을 그리워해요.',
  },
  {
    by: 'Ilvane',
    hoursAgo: 14 * DAY,
    ratio: '3:4',
    media: ['ilvane-cat.mp4', 'ilvane-cat'],
    en: 'New song, written by her. All rights reserved, all paws too. 🐾',
    ko: '신곡이에요. 작곡은 얘가 했어요. 저작권도 발바닥도 모두 얘 거예요. 🐾',
  },
  {
    by: 'Tovelle',
    hoursAgo: 15 * DAY,
    ratio: '1:1',
    media: ['tovelle-shoes'],
    en: 'Tell me whose are whose.',
    ko: '누구 신발이 누구 건지 맞혀 보세요.',
  },
  {
    by: FORMER_MEMBER,
    hoursAgo: 17 * DAY,
    en: 'I packed my last box today. Thank you for four years. I will be in the second row, singing too loudly.',
    ko: '오늘 마지막 상자를 쌌어요. 4년 동안 고마웠어요. 이제 둘째 줄에서 너무 크게 따라 부를게요.',
  },
  {
    by: 'Senoa',
    hoursAgo: 21 * DAY,
    ratio: '4:3',
    media: ['senoa-sunrise'],
    en: 'Ninth floor, 5:12. The city is still in its pyjamas.',
    ko: '9층, 5시 12분. 도시는 아직 잠옷 차림이에요.',
  },
  {
    by: 'Yorune',
    hoursAgo: 22 * DAY,
    ratio: '3:4',
    media: ['yorune-morning'],
    en: 'We are both awake. One of us is lying.',
    ko: '우리 둘 다 깼어요. 하나는 거짓말이에요.',
  },
  {
    by: 'Mireth',
    hoursAgo: 24 * DAY,
    en: 'Who ate my pudding. I am not angry. I only want to talk.',
    ko: '내 푸딩 누가 먹었어요. 화난 거 아니에요. 그냥 이야기 좀 해요.',
  },
  {
    by: 'Tovelle',
    hoursAgo: 26 * DAY,
    ratio: '3:4',
    media: ['tovelle-guitar'],
    en: 'Four chords and a sofa. That is the whole plan for today.',
    ko: '코드 네 개와 소파 하나. 오늘 계획은 그게 전부예요.',
  },
  {
    by: 'Ilvane',
    hoursAgo: 29 * DAY,
    ratio: '1:1',
    media: ['ilvane-instants'],
    en: 'One for each of you, as far as the film lasted.',
    ko: '필름이 남아 있는 만큼, 한 사람에 한 장씩.',
  },
  {
    by: 'Yorune',
    hoursAgo: 31 * DAY,
    ratio: '1:1',
    media: ['yorune-dog'],
    en: 'I asked politely. He said yes with his whole body.',
    ko: '정중하게 물어봤어요. 온몸으로 좋다고 했어요.',
  },
  {
    by: 'Mireth',
    hoursAgo: 36 * DAY,
    ratio: '4:3',
    media: ['all-van'],
    en: 'Two asleep, one pretending, one driving everybody mad with the same song. And me.',
    ko: '둘은 자고, 하나는 자는 척, 하나는 같은 노래로 모두를 괴롭히는 중. 그리고 저.',
  },
  {
    by: 'Tovelle',
    hoursAgo: 38 * DAY,
    en: 'Poll, not official: is cereal a soup?',
    ko: '비공식 투표: 시리얼은 국인가요?',
  },
  {
    by: 'Senoa',
    hoursAgo: 41 * DAY,
    ratio: '3:4',
    media: ['/assets/photos/vellora-10.webp'],
    en: 'Strawberry season is a feeling.',
    ko: '딸기 철은 기분이에요.',
  },
  {
    by: 'Mireth',
    hoursAgo: 45 * DAY,
    ratio: '3:4',
    media: ['/assets/photos/vellora-05.webp'],
    en: 'I came for a coffee and stayed for the chair.',
    ko: '커피 마시러 왔다가 의자 때문에 눌러앉았어요.',
  },
  {
    by: 'Yorune',
    hoursAgo: 49 * DAY,
    ratio: '3:4',
    media: ['/assets/photos/vellora-02.webp'],
    en: 'First snow, and I was outside for once.',
    ko: '첫눈이에요. 이번에는 마침 밖에 있었어요.',
  },
  {
    by: 'Ilvane',
    hoursAgo: 52 * DAY,
    en: 'Good night to everybody who is still awake for no good reason. Same.',
    ko: '별 이유 없이 아직 안 자는 모두에게, 잘 자요. 저도 그래요.',
  },
  {
    by: 'Tovelle',
    hoursAgo: 56 * DAY,
    ratio: '3:4',
    media: ['/assets/photos/vellora-01.webp'],
    en: 'The roof, Ilvane, and a sky that did all the work.',
    ko: '옥상, 일바네, 그리고 혼자 다 한 하늘.',
  },
  {
    by: 'Senoa',
    hoursAgo: 60 * DAY,
    en: 'Hello, this is my first post here. I have read the instructions twice.',
    ko: '안녕하세요, 여기 첫 글이에요. 설명서를 두 번 읽었어요.',
  },
];

/**
 * No post here gets the long list; the count of positions starts again at zero. The post by Tevrin
 * therefore has the first short list with two comments, the one by Caswen has none, and the one by
 * Oskell has one. Tevrin is the only English writer among these authors.
 */
export const postsOfOndrel: readonly FirstPost[] = [
  {
    by: 'Tevrin',
    hoursAgo: 5,
    ratio: '4:3',
    media: ['tevrin-car'],
    en: 'We have been “five minutes away” for an hour.',
    ko: '한 시간째 “오 분이면 도착”이에요.',
  },
  {
    by: 'Caswen',
    hoursAgo: 2 * DAY,
    ratio: '3:4',
    media: ['caswen-quay'],
    en: 'The harbour says hello. It is a loud hello, with gulls.',
    ko: '항구가 인사해요. 갈매기까지 섞인 아주 시끄러운 인사예요.',
  },
  {
    by: 'Oskell',
    hoursAgo: 6 * DAY,
    ratio: '1:1',
    media: ['oskell-dog'],
    en: 'He worked hard today. He barked at a boat.',
    ko: '오늘 열심히 일했어요. 배를 보고 짖었거든요.',
  },
  {
    by: 'Rhovan',
    hoursAgo: 9 * DAY,
    en: 'Does anybody else hear the fridge sing in B flat?',
    ko: '냉장고가 시 플랫으로 노래하는 거, 저만 들려요?',
  },
];

/**
 * None of these authors is among the English writers, so the posts and the members' replies below
 * them are stored as Korean. The media names start with a slash and are used as paths unchanged,
 * without the rooms' folder and ending.
 */
export const postsOfPyxane: readonly FirstPost[] = [
  {
    by: 'Zelmy',
    hoursAgo: 9,
    ratio: '3:4',
    media: ['/assets/photos/pyxane-01.webp'],
    en: 'It snowed on the one day I left my gloves at home. Worth it.',
    ko: '하필 장갑을 두고 나온 날 눈이 왔어요. 그래도 좋았어요.',
  },
  {
    by: 'Korva',
    hoursAgo: 3 * DAY,
    en: 'The amplifier hums in E. We have decided to keep it.',
    ko: '앰프가 미 음으로 웅웅거려요. 그냥 두기로 했어요.',
  },
  {
    by: 'Fenniko',
    hoursAgo: 6 * DAY,
    ratio: '4:3',
    media: ['/assets/photos/pyxane-02.webp'],
    en: 'Two minutes to go. Nobody is nervous, and nobody can find the door.',
    ko: '무대까지 이 분. 아무도 안 떨리고, 아무도 문을 못 찾고 있어요.',
  },
  {
    by: 'Orsabel',
    hoursAgo: 10 * DAY,
    ratio: '3:4',
    media: ['/assets/photos/pyxane-04.webp'],
    en: 'I borrowed one of your lights. You get it back on Saturday.',
    ko: '여러분 불빛을 하나 빌렸어요. 토요일에 돌려줄게요.',
  },
];
