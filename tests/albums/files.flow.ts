/*
 * Tests the browser's file store by itself, in a real page with real private storage. The module
 * is served to the page with its types removed and put on the window, and the calls then run
 * inside the page and hand plain values back. Both halves check the same rule: a failed download
 * leaves the earlier content of its target untouched.
 */
import { readFile } from 'node:fs/promises';
import ts from 'typescript';
import type { FileStore } from '../../src/platform/files/contract';
import { expect, test } from '../harness';

/**
 * Exists for the type checker alone. The value is set on the page's window by the script below, so
 * it can be used only inside evaluate.
 */
declare const files: FileStore;

test('a browser keeps files whole, also when a download breaks off or the disk is full', async ({
  page,
  open,
  sandbox,
}) => {
  // The app's own module alone, with its types taken off.
  await page.route('**/src/platform/**', async (route) => {
    // The imports carry no ending, so /src/platform/files/index.web is read from
    // ./src/platform/files/index.web.ts, relative to the working directory.
    const path = new URL(route.request().url()).pathname;
    const { outputText } = ts.transpileModule(await readFile(`.${path}.ts`, 'utf8'), {
      compilerOptions: { module: ts.ModuleKind.ESNext, target: ts.ScriptTarget.ES2022 },
    });
    await route.fulfill({ contentType: 'text/javascript', body: outputText });
  });
  await open({ path: '/gallery' });
  const start = `import { files } from '/src/platform/files/index.web'; window.files = files`;
  await page.addScriptTag({ type: 'module', content: start });
  // A module script runs some time after its tag is added, so the store has to be awaited.
  await page.waitForFunction(() => 'files' in window);
  await sandbox.fault({ path: '/sandbox/settings', cutAfter: 10 });

  const seen = await page.evaluate(async () => {
    const path = `${files.documentsFolder}/7/a b/text.txt`;
    // Turns a rejection into a word, so that a failure is a result to compare and the steps after
    // it still run.
    const outcome = (work: Promise<unknown>) =>
      work.then(
        () => 'done',
        () => 'failed',
      );
    await files.write(path, 'first');
    await files.write(path, 'second');
    // Both downloads aim at the file that holds "second": one is cut after ten bytes, the other
    // asks for a path that is expected to fail.
    const broken = [
      await outcome(files.download('/sandbox/settings', path)),
      await outcome(files.download('/bff/none', path)),
    ];
    const before = await files.readText(path);
    const address = await files.addressOf(path);
    const drawn = await (await fetch(address)).text();
    await files.download('/assets/music/tide-30.mp3', `${files.documentsFolder}/7/a b/tide.mp3`);
    const names = await files.list(`${files.documentsFolder}/7/a b`);
    await files.remove(`${files.documentsFolder}/7`);
    // A removed folder lists as empty instead of rejecting.
    const after = [await files.exists(path), await files.list(`${files.documentsFolder}/7/a b`)];
    return { broken, before, drawn, names: names.sort(), after };
  });

  expect(seen).toMatchObject({
    broken: ['failed', 'failed'],
    before: 'second',
    drawn: 'second',
    names: ['text.txt', 'tide.mp3'],
    after: [false, []],
  });

  const disk = await page.context().newCDPSession(page);
  // Leaves room for the short text but not for the track, so the download runs out of space and
  // "old" has to survive.
  await disk.send('Storage.overrideQuotaForOrigin', { origin: sandbox.url, quotaSize: 20_000 });
  const onFullDisk = await page.evaluate(async () => {
    const path = `${files.documentsFolder}/song.mp3`;
    await files.write(path, 'old');
    const outcome = await files.download('/assets/music/tide-60.mp3', path).catch(() => 'failed');
    return [outcome, await files.readText(path)];
  });
  expect(onFullDisk).toEqual(['failed', 'old']);
});
