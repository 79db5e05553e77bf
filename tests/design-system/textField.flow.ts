import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const region = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const ground = (page: Page, name: string) =>
  region(page, name)
    .getByRole('textbox')
    .evaluate((input) => getComputedStyle(input.parentElement!).backgroundColor);

test('a field hands on what fits, counts it, and empties at a press without losing the focus', async ({
  page,
  open,
}) => {
  await open({ path: '/gallery', c: 'TextField' });
  const example = region(page, 'With border and counter');
  const input = example.getByRole('textbox', { name: 'Nickname' });
  const reset = example.getByRole('button', { name: 'Clear' });

  await input.fill('abcdefghijklmnopqrst');
  expect(await input.inputValue()).toBe('abcdefghijklmno');
  await example.getByText('15/15').waitFor();
  await input.fill('fourteen signs🌙');
  await example.getByText('Handed on: fourteen signs', { exact: true }).waitFor();

  await input.tap();
  await reset.tap();
  await reset.waitFor({ state: 'detached' });
  await example.getByText('0/15').waitFor();
  await page.keyboard.type('moon');
  expect(await input.inputValue()).toBe('moon');
});

test.for([
  [
    'Korean grows syllable by syllable up to the limit',
    '가나다라마바사아자차카타파',
    [['ㅎ', '하', '한'], ['ㄱ', '그', '글'], ['이']],
    '가나다라마바사아자차카타파한글',
  ],
  [
    'Pinyin keeps its marks until it has become Chinese',
    'moon',
    [['n', 'ni', "ni'h", "ni'ha", "ni'hao", '你好']],
    'moon你好',
  ],
] as const)('%s', async ([, before, typed, after], { page, open }) => {
  await open({ path: '/gallery', c: 'TextField' });
  const input = region(page, 'Only some characters').getByRole('textbox');
  const devtools = await page.context().newCDPSession(page);
  await input.fill(before);
  await input.press('End');
  for (const steps of typed) {
    for (const text of steps) {
      const { length } = text;
      const selection = { selectionStart: length, selectionEnd: length };
      await devtools.send('Input.imeSetComposition', { text, ...selection });
    }
    await devtools.send('Input.insertText', { text: steps.at(-1)! });
  }
  expect(await input.inputValue()).toBe(after);
});

test('the back key closes the keyboard and takes the focus with it', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'TextField' });
  const example = region(page, 'Above the keyboard');
  const back = () => page.evaluate(() => window.phone.back());
  const atRest = await ground(page, 'Above the keyboard');

  await example.getByRole('textbox').tap();
  await example.getByText('Keyboard: up').waitFor();
  expect(await ground(page, 'Above the keyboard')).not.toBe(atRest);

  expect(await back()).toBe(true);
  await example.getByText('Keyboard: down').waitFor();
  expect(await ground(page, 'Above the keyboard')).toBe(atRest);
  expect(await back()).toBe(false);
});
