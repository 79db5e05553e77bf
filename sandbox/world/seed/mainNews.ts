/*
 * Holds the banner cards of each artist and completes them once, when the module loads. The drafts
 * carry the handwritten part, and the export at the end adds an id from the card's place and turns
 * the picture's name into its path. Artists without drafts have no key in the result, so looking
 * one up gives undefined.
 */
import { newsPicture, type NewsPicture } from '../../assets/newsPictures';
import { localText, type LocalText } from '../../http/language';

/** A card at the top of the Main tab. */
export interface BannerCard {
  id: number;
  label: 'event' | 'release' | 'promotion' | 'notice';
  /** Where it leads: a web page, or a page of the app. */
  url: string;
  /** Path on the sandbox's address. */
  image: string;
  body: LocalText;
}

const PAGE = 'https://example.com';

/**
 * A card before its id and image are worked out. Because picture has the type NewsPicture, a name
 * outside that type doesn't compile.
 */
type Draft = Omit<BannerCard, 'id' | 'image'> & { picture: NewsPicture };

/**
 * The order counts: the places of the artist and of the card both go into the id, so an insertion
 * anywhere but at the end renumbers what follows.
 */
const drafts: Record<string, readonly Draft[]> = {
  vellora: [
    {
      label: 'event',
      url: `${PAGE}/vellora/fan-meeting`,
      picture: 'fan-meeting',
      body: localText(
        'Bring a letter:\nan evening with Vellora',
        '편지 한 장 들고 오세요,\n벨로라와 보내는 저녁',
        '手紙を一通持って、\nVelloraと過ごす夜',
        '带上一封信，\n和 Vellora 共度一晚',
        '帶上一封信，\n和 Vellora 共度一晚',
      ),
    },
    {
      label: 'release',
      url: `${PAGE}/vellora/tide`,
      picture: 'new-single',
      body: localText(
        'The new single “Tide” is out',
        '새 싱글 “Tide” 발매',
        'ニューシングル「Tide」発売',
        '新单曲《Tide》发布',
        '新單曲《Tide》發行',
      ),
    },
    {
      label: 'promotion',
      url: 'tavio://shop',
      picture: 'light-sticks',
      body: localText(
        'Cards that glow: new in the shop',
        '반짝이는 새 카드를 샵에서 만나요',
        'きらめく新しいカードがShopに登場',
        '闪亮的新卡片，Shop 里见',
        '閃亮的新卡片，Shop 裡見',
      ),
    },
    {
      label: 'notice',
      url: `${PAGE}/vellora/tour`,
      picture: 'tour',
      body: localText(
        'Mirage tour: four more cities',
        '“Mirage” 투어, 네 도시 추가',
        '「Mirage」ツアー、4都市を追加',
        '“Mirage”巡演新增四座城市',
        '「Mirage」巡演新增四座城市',
      ),
    },
  ],
  ondrel: [
    {
      label: 'event',
      url: `${PAGE}/ondrel/harbour`,
      picture: 'harbour-session',
      body: localText(
        'Harbour sessions,\nlive at dusk',
        '해 질 녘 항구에서, 하버 세션',
        '夕暮れの港で、\nハーバーセッション',
        '黄昏时分，\n港口现场',
        '黃昏時分，\n港口現場',
      ),
    },
  ],
};

/**
 * Each artist has a block of ten ids from 700 on. The second card of vellora gets 700 + 0 * 10 + 1
 * = 701, the first of ondrel 700 + 1 * 10 + 0 = 710. An artist can therefore have ten cards at
 * most, as an eleventh would take the first id of the next block. picture is taken out before the
 * spread, so the finished card doesn't carry it.
 */
export const bannerCards: Readonly<Record<string, readonly BannerCard[]>> = Object.fromEntries(
  Object.entries(drafts).map(([artistId, cards], group) => [
    artistId,
    cards.map(({ picture, ...card }, index) => ({
      ...card,
      id: 700 + group * 10 + index,
      image: newsPicture(picture),
    })),
  ]),
);
