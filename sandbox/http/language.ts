import type { AcceptLanguage } from '@/utils/acceptLanguage';
import type { ApiRequest } from './router';

/** A text in the languages that the server knows it in. */
export type LocalText = { en: string } & { readonly [Language in AcceptLanguage]?: string };

/** The text as the app asked for it, in English when there is no better one. */
export const textFor = ({ headers }: ApiRequest, text: LocalText): string =>
  text[headers['accept-language'] as AcceptLanguage] ?? text.en;
