import type { StorePrice } from '@/domain/shop';
import { getAcceptLanguage } from '@/utils/acceptLanguage';

export interface CurrencyDisplay {
  symbol: string;
  isSymbolBeforeNumber: boolean;
}

export const formatAmount = (amount: number, language: string): string =>
  amount.toLocaleString(getAcceptLanguage(language));

/** How the phone's store writes its currency: "₩4,400" or "4.400 ₫". */
export function currencyDisplayOf(localizedPrice = ''): CurrencyDisplay {
  const sign = localizedPrice.replace(/[\d,.]+/g, '').trim();
  const isSymbolBeforeNumber = localizedPrice.indexOf(sign) <= 0;
  return { symbol: isSymbolBeforeNumber ? sign : ` ${sign}`, isSymbolBeforeNumber };
}

/** In whole percent, compared with as many single packs. 0 where it isn't worth a word. */
export function discountOf({
  originalPrice,
  discountPrice,
}: Pick<StorePrice, 'originalPrice' | 'discountPrice'>): number {
  const percent = Math.floor(((originalPrice - discountPrice) * 100) / originalPrice);
  return percent > 0 ? percent : 0;
}

/** A price that the store doesn't tell, written as it writes its own. */
export function formatPrice(
  amount: number,
  { symbol, isSymbolBeforeNumber }: CurrencyDisplay,
  language: string,
): string {
  const number = formatAmount(amount, language);
  return isSymbolBeforeNumber ? symbol + number : number + symbol;
}
