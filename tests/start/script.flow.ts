import { readdirSync, readFileSync } from 'node:fs';
import { measureStart } from '../../scripts/bench/measureStart';
import { expect, test } from '../harness';

const SCRIPTS = 'build/web/_expo/static/js/web';
/** Features hardly add to it, because their pages load on the first visit. */
const LIMIT_KB = 500;
/** What the largest libraries say in their scripts: the wallet's, that of movements, the animation player. */
const LARGE = ['viem@', '[Reanimated]', 'bodymovin'];

test.for(['en-US', 'ko-KR'])(
  'a returning fan has tabs after little script: %s',
  async (lang, { page, sandbox }) => {
    const address = `${sandbox.url}/?as=fan@tavio.test&lang=${lang}`;
    const { scripts } = await measureStart(page, address, '[role=tab]');
    expect(scripts.reduce((sum, { kb }) => sum + kb, 0)).toBeLessThan(LIMIT_KB);

    const largeOnesIn = (files: string[]) => {
      const text = files.map((file) => readFileSync(`${SCRIPTS}/${file}`, 'utf8')).join();
      return LARGE.filter((words) => text.includes(words));
    };
    expect(largeOnesIn(readdirSync(SCRIPTS))).toEqual(LARGE);
    expect(largeOnesIn(scripts.map(({ file }) => file))).toEqual([]);
  },
);
