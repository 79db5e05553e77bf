/*
 * Supplies the comments that are put under the room posts at start. The long list goes to one post
 * only, the first of Vellora. The short lists are dealt out by a post's position modulo their
 * number, five, so the same comments appear below several posts and by different members: position
 * 1 gets the empty list, position 5 the first one again. Adding or removing a short list therefore
 * changes what stands below many posts. Names have to belong to people with a sandbox account,
 * because they are resolved to ids.
 */
import type { LocalText } from '../../http/language';

/** What fans, or the member whose post it is, write under it. Oldest first. */
export interface FirstComment {
  /** A fan's name; left out, the member. */
  by?: string;
  /**
   * The language stored with it comes from the writer, not from the keys here: a fan's own
   * language, or English or Korean for a member. As a short list is shared by members of both
   * kinds, the members' comments and replies here carry both en and ko.
   */
  text: LocalText;
  /** The member's answers. */
  replies?: readonly LocalText[];
  /**
   * A deleted comment keeps its place in the list and can still have replies, as the one by
   * inkfern does. Left out, the key is not passed on at all, so it overrides nothing when the
   * comment is created.
   */
  isDeleted?: boolean;
  /** Names of those who have reported it. */
  reportedBy?: readonly string[];
  /** How many reports hide it, if not three. */
  hiddenFrom?: number;
}

/** Below the newest post of Vellora. */
export const manyComments: readonly FirstComment[] = [
  { by: 'haneul', text: { en: 'First! I ran.', ko: '1등! 뛰어왔어요.' } },
  { by: 'paperwhale', text: { en: 'Fourteen tries and your hair is still perfect, how.' } },
  {
    by: 'dalgyal',
    text: { en: 'Please eat something warm today.', ko: '오늘은 꼭 따뜻한 거 먹어요.' },
  },
  {
    by: 'fan',
    text: {
      en: 'My legs resigned too, and I only watched.',
      ko: '저는 보기만 했는데 다리가 풀렸어요.',
    },
    replies: [
      {
        en: 'Watching is the hardest part. Sit down, both of you.',
        ko: '보는 게 제일 힘든 거예요. 둘 다 앉아요.',
      },
    ],
  },
  { by: 'tidekeeper', text: { en: 'Which song is it??' } },
  { by: 'gureum', text: { en: 'A heart for the legs.', ko: '다리한테 하트.' } },
  {
    by: 'sango',
    text: {
      en: 'I practised it in the kitchen and met a chair.',
      ja: '台所で練習して椅子にぶつかりました。',
    },
    replies: [
      { en: 'Is the chair all right?', ko: '의자는 괜찮아요?' },
      { en: 'And you?', ko: '그쪽은요?' },
    ],
  },
  { by: 'mosslamp', text: { en: 'Screenshot. Lock screen. Done.' } },
  {
    by: 'inkfern',
    text: { en: 'Sorry, wrong window.' },
    isDeleted: true,
    replies: [{ en: 'Right window, stay.', ko: '맞는 창이에요, 있어요.' }],
  },
  { by: 'aurora', text: { en: 'The shoes! Where are they from?', ko: '신발! 어디 거예요?' } },
  { text: { en: 'Fifteenth try. I can hear my knees.', ko: '열다섯 번째. 무릎 소리가 들려요.' } },
  { by: 'pado', text: { en: 'Drink water, Ilvane.', ko: '물 마셔요.' } },
  {
    by: 'tidepool',
    text: { en: 'Cheap followers, click my profile' },
    reportedBy: ['haneul', 'paperwhale', 'gureum'],
    replies: [{ en: 'No, thank you.', ko: '괜찮아요.' }],
  },
  { by: 'paperwhale', text: { en: 'Is that Mireth’s bottle on the floor?' } },
  { by: 'haneul', text: { en: 'It is Mireth’s bottle.', ko: '미레스 물병 맞아요.' } },
  {
    by: 'tidepool',
    text: { en: 'This dance looks like my uncle at a wedding.' },
    reportedBy: ['fan'],
  },
  { by: 'dalgyal', text: { en: 'Off to work with this picture.', ko: '이 사진 들고 출근합니다.' } },
  { by: 'velvetradio', text: { en: 'Wrong fandom, but wow.' } },
  { by: 'fan', text: { en: 'I am at the station and everybody looks at me smiling.' } },
  { by: 'gureum', text: { en: 'Rest is practice too.', ko: '쉬는 것도 연습이에요.' } },
  {
    by: 'tidekeeper',
    text: { en: 'Buy tickets from me, half price!!!' },
    reportedBy: ['haneul', 'mosslamp'],
  },
  { by: 'sango', text: { en: 'See you on Saturday!', ja: '土曜日に会いましょう！' } },
  { text: { en: 'Going home. Good night, mirrors.', ko: '집에 갑니다. 잘 자, 거울들.' } },
  { by: 'aurora', text: { en: 'Good night, legs.', ko: '잘 자요, 다리.' } },
  {
    by: 'mosslamp',
    text: { en: 'So who takes their shift tomorrow?' },
    replies: [{ en: 'My arms. They don’t know yet.', ko: '팔이요. 아직 몰라요.' }],
  },
];

/** Below the other posts: of each as many as it gets. */
export const fewComments: readonly (readonly FirstComment[])[] = [
  [
    { by: 'haneul', text: { en: 'This made my whole week.', ko: '덕분에 일주일이 행복해요.' } },
    {
      by: 'paperwhale',
      text: { en: 'I am telling everybody at work about this.' },
      replies: [{ en: 'Tell them I said hi.', ko: '안부 전해 주세요.' }],
    },
  ],
  [],
  [{ by: 'gureum', text: { en: 'Saved, twice.', ko: '두 번 저장했어요.' } }],
  [
    { by: 'dalgyal', text: { en: 'How is this even real?', ko: '이게 진짜라니.' } },
    { text: { en: 'I read all of these, you know.', ko: '이거 다 읽고 있어요.' } },
  ],
  [{ by: 'mosslamp', text: { en: 'Same. Exactly the same.' } }],
];
