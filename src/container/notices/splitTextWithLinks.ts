/** The parts of a text in their order. Joined, their values are the text again. */
export type TextRun =
  { type: 'text'; value: string } | { type: 'link'; value: string; href: string };

/**
 * A web address up to the next space; or a bare name such as "example.com", but not that of an e-mail
 * address.
 */
const LINK = /https?:\/\/\S+|www\.\S+|(?<!@)\b[a-z0-9-]+\.[a-z]{2,}(?:\/\S*)?/gi;

/** Finds the web addresses that somebody has typed into a text. */
export function splitTextWithLinks(text: string): TextRun[] {
  const runs: TextRun[] = [];
  let end = 0;
  const addTextUntil = (next: number) => {
    if (next > end) runs.push({ type: 'text', value: text.slice(end, next) });
  };
  for (const { 0: value, index } of text.matchAll(LINK)) {
    addTextUntil(index);
    runs.push({
      type: 'link',
      value,
      href: /^https?:\/\//i.test(value) ? value : `https://${value}`,
    });
    end = index + value.length;
  }
  addTextUntil(text.length);
  return runs;
}
