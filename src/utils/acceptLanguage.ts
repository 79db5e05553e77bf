const ACCEPTED = ['en', 'ko', 'ja', 'zh-tw', 'zh-cn'] as const;
export type AcceptLanguage = (typeof ACCEPTED)[number];

/** The language as the server's accept-language header writes it. */
export function getAcceptLanguage(language: string): AcceptLanguage {
  const name = language.toLowerCase().replace('_', '-');
  return ACCEPTED.find((accepted) => accepted === name) ?? 'en';
}
