import type { AcceptLanguage } from '@/utils/acceptLanguage';
import type { ApiRequest } from './router';

/** A text in the languages that the server knows it in. */
export type LocalText = { en: string } & { readonly [Language in AcceptLanguage]?: string };

/** A text in each of the app's languages. */
export const localText = (
  en: string,
  ko: string,
  ja: string,
  cn: string,
  tw: string,
): LocalText => ({ en, ko, ja, 'zh-cn': cn, 'zh-tw': tw });

/** A page in a browser's frame can't be asked for with headers, so the app leaves it a cookie. */
const languageOf = ({ headers }: ApiRequest): string | undefined =>
  /accept-language=([\w-]+)/.exec(headers.cookie ?? '')?.[1] ?? headers['accept-language'];

/** The text as the app asked for it, in English when there is no better one. */
export const textFor = (request: ApiRequest, text: LocalText): string =>
  text[languageOf(request) as AcceptLanguage] ?? text.en;
