/*
 * Checks splitTextWithLinks by a table of texts. linksOf folds the runs into one marked string and
 * a list of addresses, so a row shows at a glance what was found and where it leads.
 */
import { expect, test } from 'vitest';
import { splitTextWithLinks } from './splitTextWithLinks';

/** The text with its links in brackets, and where they lead. */
function linksOf(text: string): [marked: string, ...addresses: string[]] {
  const runs = splitTextWithLinks(text);
  const marked = runs.map(({ type, value }) => (type === 'link' ? `[${value}]` : value)).join('');
  // The empty array adds nothing in flatMap, so text runs leave no entry.
  return [marked, ...runs.flatMap((run) => (run.type === 'link' ? run.href : []))];
}

// A row holds the text, its marked form and then one address for each link. In "e.g. 3.14" nothing
// is marked, as an ending needs at least two letters.
test.each([
  ['', ''],
  ['go www.a.b/c?d now', 'go [www.a.b/c?d] now', 'https://www.a.b/c?d'],
  ['See https://a.b/c, please', 'See [https://a.b/c,] please', 'https://a.b/c,'],
  ['HTTPS://A.IO\nWWW.B.IO', '[HTTPS://A.IO]\n[WWW.B.IO]', 'HTTPS://A.IO', 'https://WWW.B.IO'],
  ['at shop.tavio.com', 'at [shop.tavio].com', 'https://shop.tavio'],
  ['(my-site.com/a b)', '([my-site.com/a] b)', 'https://my-site.com/a'],
  ['write to me@tavio.com', 'write to me@tavio.com'],
  ['write to me@mail.tavio.com', 'write to me@mail.[tavio.com]', 'https://tavio.com'],
  ['e.g. 3.14', 'e.g. 3.14'],
  ['주소는 tavio.com입니다', '주소는 [tavio.com]입니다', 'https://tavio.com'],
  ['https://a.io에서', '[https://a.io에서]', 'https://a.io에서'],
  ['a.io b.io', '[a.io] [b.io]', 'https://a.io', 'https://b.io'],
])('the links of “%s”', (text, ...expected) => {
  expect(linksOf(text)).toEqual(expected);
});
