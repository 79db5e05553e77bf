import type { ProductV2Sku } from '@/domain/memberships';
import type { LocalText } from '../http/language';
import { artists } from './artists';
import { BASE_PLAN, planIdOf, planPrices } from './storeCatalogue';

/** A membership plan, with its texts in all languages. */
export interface Plan extends Omit<ProductV2Sku, 'title' | 'description'> {
  artistId: string;
  title: LocalText;
  description: LocalText;
}

/** Also of plans that are not sold any more. */
export const planTitle = (count: number): LocalText => ({
  en: `${count} Member Pass`,
  ko: `${count}인 멤버 패스`,
  ja: `${count}人メンバーパス`,
  'zh-cn': `${count}人成员通行证`,
  'zh-tw': `${count}人成員通行證`,
});

const descriptionOf = (count: number): LocalText => ({
  en: count === 1 ? 'Join the channel of one member' : `Join the channels of ${count} members`,
  ko: `멤버 ${count}명의 채널에 참여할 수 있어요`,
  ja: `メンバー${count}人のチャンネルに参加できます`,
  'zh-cn': `可加入${count}位成员的频道`,
  'zh-tw': `可加入${count}位成員的頻道`,
});

/** Smallest first. */
export const plans: readonly Plan[] = artists.flatMap(({ id: artistId }) =>
  Object.entries(planPrices).map(([count, nowPriceInKrw]): Plan => {
    const quantity = Number(count);
    return {
      id: `${artistId}-pass-${quantity}`,
      artistId,
      title: planTitle(quantity),
      description: descriptionOf(quantity),
      quantity,
      sku: { bundleCode: planIdOf(artistId, quantity), planId: BASE_PLAN, nowPriceInKrw },
    };
  }),
);
