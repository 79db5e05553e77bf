import { newsPicture, type NewsPicture } from '../../assets/newsPictures';
import type { LocalText } from '../../http/language';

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

type Draft = Omit<BannerCard, 'id' | 'image'> & { picture: NewsPicture };

const drafts: Record<string, readonly Draft[]> = {
  vellora: [
    {
      label: 'event',
      url: `${PAGE}/vellora/fan-meeting`,
      picture: 'fan-meeting',
      body: {
        en: 'Bring a letter:\nan evening with Vellora',
        ko: '편지 한 장 들고 오세요,\n벨로라와 보내는 저녁',
      },
    },
    {
      label: 'release',
      url: `${PAGE}/vellora/tide`,
      picture: 'new-single',
      body: { en: 'The new single “Tide” is out', ko: '새 싱글 “Tide” 발매' },
    },
    {
      label: 'promotion',
      url: 'tavio://shop',
      picture: 'light-sticks',
      body: {
        en: 'Cards that glow: new in the shop',
        ko: '반짝이는 새 카드를 샵에서 만나요',
      },
    },
    {
      label: 'notice',
      url: `${PAGE}/vellora/tour`,
      picture: 'tour',
      body: { en: 'Mirage tour: four more cities', ko: '“Mirage” 투어, 네 도시 추가' },
    },
  ],
  ondrel: [
    {
      label: 'event',
      url: `${PAGE}/ondrel/harbour`,
      picture: 'harbour-session',
      body: { en: 'Harbour sessions,\nlive at dusk', ko: '해 질 녘 항구에서, 하버 세션' },
    },
  ],
};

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
