import type { ProductDetailBlock } from '@/domain/shop';
import type { LocalText } from '../../http/language';
import { requireArtist } from '../artists';
import type { ShopItem } from './shop';

const firstPack: LocalText = {
  en: 'My first pack',
  ko: '나의 첫 번째 팩',
  ja: 'はじめてのパック',
  'zh-cn': '我的第一个卡包',
  'zh-tw': '我的第一個卡包',
};

const allMembers: LocalText = {
  en: 'Cards of all members',
  ko: '전 멤버의 카드',
  ja: '全メンバーのカード',
  'zh-cn': '全体成员的卡片',
  'zh-tw': '全體成員的卡片',
};

const digital: LocalText = {
  en: 'Digital',
  ko: '디지털',
  ja: 'デジタル',
  'zh-cn': '数字卡',
  'zh-tw': '數位卡',
};

const inside: LocalText = {
  en: 'What is inside',
  ko: '구성품',
  ja: 'パックの中身',
  'zh-cn': '内含物品',
  'zh-tw': '內含物品',
};

const insideText: LocalText = {
  en: 'Each card is drawn at random from the designs of this season and class, and brings its artist’s tokens along.',
  ko: '이 시즌과 클래스의 디자인 중에서 카드가 무작위로 나와요. 아티스트의 토큰도 함께 드려요.',
  ja: 'カードはこのシーズンとクラスのデザインからランダムに選ばれ、アーティストのトークンも付いてきます。',
  'zh-cn': '每张卡片从本赛季该等级的设计中随机抽取，并附带该艺人的代币。',
  'zh-tw': '每張卡片從本賽季該等級的設計中隨機抽取，並附帶該藝人的代幣。',
};

const arrival: LocalText = {
  en: 'When they arrive',
  ko: '언제 받나요?',
  ja: 'お届けについて',
  'zh-cn': '到账时间',
  'zh-tw': '到帳時間',
};

const arrivalText: LocalText = {
  en: 'Your cards are in Collect as soon as the payment is done. If it has to be approved first, they come right after that.',
  ko: '결제가 끝나면 카드가 바로 Collect 탭에 들어와요. 승인이 필요한 결제라면 승인된 직후에 들어와요.',
  ja: 'お支払いが完了すると、カードはすぐにCollectに入ります。承認が必要な場合は、承認の直後に届きます。',
  'zh-cn': '付款完成后，卡片会立即进入 Collect。如需审批，则在批准后立即到账。',
  'zh-tw': '付款完成後，卡片會立即進入 Collect。如需審核，則在核准後立即到帳。',
};

const terms: LocalText = {
  en: 'Terms of Service',
  ko: '이용약관',
  ja: '利用規約',
  'zh-cn': '服务条款',
  'zh-tw': '服務條款',
};

const inEach = (text: string): LocalText => ({ en: text });

/** What the shop says about a product. */
export function shopTexts({ artistId, season, className, isFirstPurchaseOnly }: ShopItem) {
  return {
    title: isFirstPurchaseOnly ? firstPack : inEach(`${season} ${className}`),
    subTitle: allMembers,
    labels: [inEach(`${className} Class`), digital, inEach(requireArtist(artistId).title)],
    details: (text: (local: LocalText) => string, url: string): ProductDetailBlock[] => [
      { type: 'heading', text: text(inside) },
      { type: 'text', text: text(insideText) },
      { type: 'spacing', spacing: 24 },
      { type: 'heading', text: text(arrival) },
      { type: 'text', text: text(arrivalText) },
      { type: 'spacing', spacing: 24 },
      { type: 'link', text: text(terms), href: `${url}/pages/terms.html` },
    ],
  };
}
