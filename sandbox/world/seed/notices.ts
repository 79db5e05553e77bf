/*
 * Turns short handwritten drafts into one flat list of announcements with ids, dates and picture
 * paths. createNotices goes through the artists in the order of their keys, noticesOf completes
 * the notices of one artist, and the ids are given last, over the joined list. What a draft
 * doesn't say follows from its place: the date from its index within the artist, the id from its
 * index over all artists. Moving or inserting a draft therefore changes the dates and ids of those
 * behind it.
 */
import { photos } from '../../assets/photos';
import { localText, type LocalText } from '../../http/language';
import { DAY, type Clock } from '../clock';

/** An announcement to all fans of an artist. */
export interface FanNotice {
  /**
   * Unique over all artists and not only within one, so the id alone is enough to find a notice.
   */
  id: number;
  /**
   * The key that the drafts stand under. The same string picks the artist's album out of the
   * photos.
   */
  artistId: string;
  /**
   * Comes with five languages, while the titles and contents below are written in English and
   * Korean only. A reader of Japanese or Chinese can thus find a category in their language above
   * a text that isn't.
   */
  category: LocalText;
  title: LocalText;
  content: LocalText;
  /**
   * An ISO time worked out from the clock and the place in the list, so it can't be set in a
   * draft.
   */
  activeAt: string;
  /** Paths on the sandbox's address. */
  images: string[];
  /** Whether the Main tab shows it as well. */
  isOnMain: boolean;
}

/**
 * The part of a notice that is written by hand. It has no artist, id or date, because these follow
 * from the key and the position it is listed under.
 */
interface Draft {
  category: LocalText;
  title: LocalText;
  content: LocalText;
  /** Photos of the artist's album, by their numbers. */
  photos?: readonly number[];
  /**
   * Counts as false when left out, so only notices for the Main tab have to say it: the first
   * three of vellora and the first of ondrel.
   */
  isOnMain?: boolean;
}

/**
 * The six categories are made once and shared, so notices of one kind can't drift apart in
 * wording. The arguments are English, Korean, Japanese, simplified Chinese and traditional
 * Chinese. All are plain strings, so swapping the last two still compiles and only shows up as the
 * wrong script, as with 演唱会 and 演唱會.
 */
const NOTICE = localText('Notice', '공지', 'お知らせ', '公告', '公告');
const EVENT = localText('Event', '이벤트', 'イベント', '活动', '活動');
const CONCERT = localText('Concert', '콘서트', 'コンサート', '演唱会', '演唱會');
const RELEASE = localText('Release', '발매', 'リリース', '发行', '發行');
const BROADCAST = localText('Broadcast', '방송', '放送', '节目', '節目');
const GOODS = localText('Merch', '굿즈', 'グッズ', '周边', '周邊');

/**
 * Put into the texts through template literals. Between backticks every line break and leading
 * space belongs to the text, which is why the lines of those contents start at the left edge:
 * indenting them with the code would change what fans read.
 */
const PAGE = 'https://example.com/vellora';

/** Newest first. */
const drafts: Record<string, readonly Draft[]> = {
  vellora: [
    {
      category: CONCERT,
      title: {
        en: 'Mirage in Busan: doors, seats and what to bring',
        ko: '‘Mirage in Busan’ 입장 시간과 좌석, 준비물 안내',
      },
      content: {
        en: `Doors open two hours before the show. Please have your ticket and a photo ID ready.

• Bags up to A4 may come in, larger ones stay at the cloakroom.
• Light sticks are paired at gate 3 from noon on.
• Water in clear bottles is welcome, glass is not.

All gates and the way from the station: ${PAGE}/busan

See you there, Lorelight!`,
        ko: `공연 두 시간 전부터 입장할 수 있어요. 티켓과 신분증을 미리 준비해 주세요.

• A4 크기까지의 가방만 가지고 들어갈 수 있고, 더 큰 짐은 물품 보관소에 맡겨 주세요.
• 응원봉 페어링은 정오부터 3번 게이트에서 진행해요.
• 투명한 병에 담긴 물은 괜찮지만 유리병은 안 돼요.

게이트 위치와 오시는 길: ${PAGE}/busan

로어라이트, 공연장에서 만나요!`,
      },
      isOnMain: true,
    },
    {
      category: EVENT,
      title: {
        en: 'Thank you for Osaka: seven photos to keep',
        ko: '고마웠어요, 오사카! 사진 일곱 장',
      },
      content: {
        en: 'Two nights, one broken string and the loudest last chorus so far. The members have picked their favourite pictures for you. Press one to see it large.',
        ko: '이틀 밤, 끊어진 기타 줄 하나, 그리고 역대 가장 큰 떼창. 멤버들이 직접 고른 사진을 나눠요. 사진을 누르면 크게 볼 수 있어요.',
      },
      photos: [11, 8, 3, 1, 5, 7, 9],
      isOnMain: true,
    },
    {
      category: BROADCAST,
      title: {
        en: 'Come to the recording of Tide Radio',
        ko: '‘타이드 라디오’ 공개방송 참여 신청 안내',
      },
      content: {
        en: 'Applications are open in My page, under Broadcast Attendance Info. Everybody can apply once. The participants are announced in the same place.',
        ko: '마이페이지의 방송 참여 안내에서 신청할 수 있어요. 한 사람이 한 번만 신청할 수 있고, 참여자도 같은 곳에서 발표해요.',
      },
      isOnMain: true,
    },
    {
      category: GOODS,
      title: { en: 'The rain-check photo wall moves on', ko: '팝업 스토어 포토월이 자리를 옮겨요' },
      content: {
        en: 'The wall has found a new home on the second floor, next to the café. The cake is worth the stairs.',
        ko: '포토월이 2층 카페 옆으로 이사했어요. 케이크를 생각하면 계단쯤은 괜찮을 거예요.',
      },
      photos: [10, 4],
    },
    {
      category: RELEASE,
      title: { en: 'The film for “Tide” is out', ko: '‘Tide’ 뮤직비디오 공개' },
      content: {
        en: `Watch it with the sound up: ${PAGE}/tide
The making-of follows next week.`,
        ko: `소리를 크게 켜고 봐 주세요: ${PAGE}/tide
메이킹 필름은 다음 주에 공개돼요.`,
      },
    },
    {
      category: NOTICE,
      title: {
        en: 'How we deal with tickets that are sold on at more than their price',
        ko: '티켓 부정 거래에 대한 대응 안내',
      },
      content: {
        en: 'Tickets that are offered above their price are cancelled without a refund. Please report such offers to tickets@example.com, and never share a picture of your ticket.',
        ko: '정가보다 비싸게 거래되는 티켓은 환불 없이 취소돼요. 발견하면 tickets@example.com 으로 알려 주세요. 티켓 사진은 절대 공유하지 마세요.',
      },
    },
    {
      category: EVENT,
      title: { en: 'Fan sign: how the winners are drawn', ko: '팬 사인회 당첨자 추첨 방식 안내' },
      content: {
        en: 'Every album counts as one lot. We draw on camera, and the recording stays online for a month at www.example.com/vellora.',
        ko: '앨범 한 장이 응모권 한 장이에요. 추첨은 모두 촬영하고, 영상은 한 달 동안 www.example.com/vellora 에서 볼 수 있어요.',
      },
    },
    {
      category: NOTICE,
      title: { en: 'Letters and presents', ko: '편지와 선물 안내' },
      content: {
        en: 'The members read every letter. Presents can’t be taken any more: please give to the shelter that Ilvane’s cat comes from instead.',
        ko: '편지는 멤버들이 모두 읽고 있어요. 선물은 받지 않기로 했어요. 대신 일바네의 고양이가 온 보호소에 마음을 나눠 주세요.',
      },
    },
    {
      category: CONCERT,
      title: { en: 'Mirage in Taipei: a second night', ko: '‘Mirage in Taipei’ 추가 공연 확정' },
      content: {
        en: `The first night was gone in four minutes, so there is another one. Fan-club members buy first. ${PAGE}/taipei`,
        ko: `첫 공연이 4분 만에 매진되어 하루 더 열어요. 팬클럽 회원 선예매가 먼저 시작돼요. ${PAGE}/taipei`,
      },
    },
    {
      category: NOTICE,
      title: { en: 'Mireth takes a week off', ko: '미레스 일주일 휴식 안내' },
      content: {
        en: 'Mireth has sprained an ankle and rests for a week. The other four dance around the gap.',
        ko: '미레스가 발목을 삐어 일주일 동안 쉬어요. 빈자리는 네 멤버가 채울게요.',
      },
    },
    {
      category: GOODS,
      title: { en: 'New light stick: pairing in three steps', ko: '새 응원봉 페어링 방법' },
      content: {
        en: 'Hold the button for three seconds, enter your seat, and wait for violet. Older sticks go on working.',
        ko: '버튼을 3초간 누르고 좌석을 입력한 뒤 보라색 불이 켜질 때까지 기다려 주세요. 이전 응원봉도 그대로 쓸 수 있어요.',
      },
    },
    {
      category: BROADCAST,
      title: { en: 'This week on air', ko: '이번 주 방송 일정' },
      content: {
        en: 'Thursday, 6 p.m.: Stage Hour\nSaturday, 3 p.m.: Five at the Table\nSunday, 11 p.m.: Senoa reads you to sleep',
        ko: '목요일 오후 6시: 스테이지 아워\n토요일 오후 3시: 다섯의 식탁\n일요일 밤 11시: 세노아의 잠 못 드는 책',
      },
    },
    {
      category: RELEASE,
      title: { en: 'Mirage: all versions of the album', ko: '‘Mirage’ 앨범 버전별 구성 안내' },
      content: {
        en: 'There are three covers and one record. Each comes with a card of one member, in a sealed envelope.',
        ko: '표지는 세 가지, 음반은 하나예요. 멤버 한 명의 카드가 봉투에 담겨 있어요.',
      },
    },
    {
      category: EVENT,
      title: { en: 'Lorelight night: the programme', ko: '로어라이트의 밤 프로그램 안내' },
      content: {
        en: 'Songs that you chose, a quiz that nobody can win, and Tovelle’s cake.',
        ko: '여러분이 고른 노래, 아무도 못 맞히는 퀴즈, 그리고 토벨의 케이크.',
      },
    },
    {
      category: NOTICE,
      title: { en: 'Please keep the airport clear', ko: '공항 질서 유지 협조 부탁드려요' },
      content: {
        en: 'We love to see you, but not fall over each other. Please leave the gates free for all travellers.',
        ko: '반가운 마음은 같지만 다치면 안 돼요. 다른 승객들을 위해 출입구를 비워 주세요.',
      },
    },
    {
      category: CONCERT,
      title: { en: 'Seats with a limited view', ko: '시야 제한석 예매 안내' },
      content: {
        en: 'They cost half. A pillar stands in the way, and Yorune has promised to walk around it.',
        ko: '절반 가격이에요. 기둥이 있지만 요루네가 꼭 돌아서 가겠다고 약속했어요.',
      },
    },
    {
      category: GOODS,
      title: { en: 'Parcels take a little longer', ko: '배송 지연 안내' },
      content: {
        en: 'The snow has closed two roads. All parcels of this week arrive three days later.',
        ko: '폭설로 도로 두 곳이 막혔어요. 이번 주 주문은 사흘 늦게 도착해요.',
      },
    },
    {
      category: EVENT,
      title: { en: 'Cover dance contest: the rules', ko: '커버댄스 콘테스트 참여 방법' },
      content: {
        en: 'One take, any number of people, no cuts. Send the address of your film to dance@example.com.',
        ko: '컷 없이 한 번에, 인원은 자유예요. 영상 주소를 dance@example.com 으로 보내 주세요.',
      },
    },
    {
      category: RELEASE,
      title: { en: '“Aurora” turns one', ko: '‘Aurora’ 발매 1주년' },
      content: {
        en: 'To celebrate, the five of them sing it the way it was first written: slowly.',
        ko: '처음 쓴 그대로, 느린 버전으로 다섯이 다시 불러요.',
      },
    },
    {
      category: NOTICE,
      title: { en: 'False accounts in our name', ko: '사칭 계정 주의 안내' },
      content: {
        en: 'We never ask for money or passwords. Our accounts are all listed at example.com/accounts.',
        ko: '저희는 돈이나 비밀번호를 요구하지 않아요. 공식 계정은 example.com/accounts 에서 확인해 주세요.',
      },
    },
    {
      category: BROADCAST,
      title: { en: 'A film crew follows the tour', ko: '투어 다큐멘터리 촬영 안내' },
      content: {
        en: 'Cameras are in the hall on all nights. Tell our staff if you don’t want to be seen.',
        ko: '모든 공연에서 객석을 촬영해요. 원하지 않으면 현장 스태프에게 알려 주세요.',
      },
    },
    {
      category: EVENT,
      title: { en: 'Name the fan club’s fox', ko: '팬클럽 여우의 이름을 지어 주세요' },
      content: {
        en: 'He is small, violet and has no name yet. The members choose among your ideas.',
        ko: '작고 보랏빛이고 아직 이름이 없어요. 멤버들이 직접 골라요.',
      },
    },
    {
      category: NOTICE,
      title: { en: 'Vellora is on Tavio', ko: '벨로라, Tavio에서 만나요' },
      content: {
        en: 'From today on you find everything about us here first. Welcome, Lorelight!',
        ko: '이제 모든 소식을 여기서 가장 먼저 전할게요. 반가워요, 로어라이트!',
      },
    },
  ],
  ondrel: [
    {
      category: CONCERT,
      title: { en: 'The harbour show begins an hour later', ko: '항구 공연 시작 시간 변경 안내' },
      content: {
        en: 'The tide is late, and so are we. Gates open as planned.',
        ko: '밀물이 늦어서 저희도 한 시간 늦게 시작해요. 입장 시간은 그대로예요.',
      },
      isOnMain: true,
    },
    {
      category: RELEASE,
      title: { en: 'The new record is finished', ko: '새 앨범 녹음 완료' },
      content: {
        en: 'Now it needs a name. That may take longer than the record.',
        ko: '이제 제목만 남았어요. 녹음보다 오래 걸릴지도 몰라요.',
      },
    },
  ],
};

/**
 * Completes the drafts of one artist and leaves out the id, since that needs the position over all
 * artists, which only createNotices has. An artist without drafts gives an empty list rather than
 * an error. The drafts themselves stay unchanged, so the function can be called again with another
 * clock.
 */
function noticesOf(artistId: string, clock: Clock): Omit<FanNotice, 'id'>[] {
  // The filter keeps the order of the photo list, and the numbers in the drafts count within this
  // result. Reordering the artist's photos, or adding one before others, therefore puts different
  // pictures into the notices without any error.
  const album = photos.filter(({ artist }) => artist === artistId);
  // photos is renamed so that it doesn't hide the imported list, and texts keeps just category,
  // title and content. The first draft is 0.1 days old, about 2.4 hours, and each further one is
  // six days older: index 1 gives 6.1 days, index 22 gives 132.1. Photo numbers count from 1, so
  // 11 reads album[10]. A number beyond the album throws here, while a draft without photos gets
  // an empty list.
  return (drafts[artistId] ?? []).map(
    ({ photos: numbers = [], isOnMain = false, ...texts }, at) => ({
      ...texts,
      artistId,
      isOnMain,
      activeAt: clock.iso(-(0.1 + at * 6) * DAY),
      images: numbers.map((number) => album[number - 1]!.image),
    }),
  );
}

/**
 * The 23 drafts of vellora get the ids 501 to 523, and the two of ondrel 524 and 525. The result
 * is newest first within an artist but not as a whole: 524 is exactly as old as 501, because the
 * ages start again with each artist. Whoever wants one order over several artists has to sort by
 * activeAt. Each call builds new objects, dated from the clock it is given.
 */
export const createNotices = (clock: Clock): FanNotice[] =>
  Object.keys(drafts)
    .flatMap((artistId) => noticesOf(artistId, clock))
    .map((notice, index) => ({ ...notice, id: 501 + index }));
