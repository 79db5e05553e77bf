import { readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { runTool, stop } from './run.mjs';

export const WEB_BUILD = 'build/web';
const SOURCES = [
  'src',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function newest(path) {
  const entry = statSync(path, { throwIfNoEntry: false });
  if (!entry) return 0;
  if (!entry.isDirectory()) return entry.mtimeMs;
  return readdirSync(path).reduce(
    (latest, name) => Math.max(latest, newest(join(path, name))),
    entry.mtimeMs,
  );
}

export const isStale = () =>
  newest(join(WEB_BUILD, 'index.html')) < Math.max(...SOURCES.map(newest));

const SHARED_SCRIPT = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
const START_SCRIPT = /<script src="([^"]*\/index-[^"]*)" defer><\/script>/;
/** Has Chromium compile a whole script while it arrives, and not each function when it is called. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

const edit = (file, change) => writeFileSync(file, change(readFileSync(file, 'utf8')));

function speedUpStart() {
  edit(join(WEB_BUILD, 'index.html'), (page) => {
    const [, startScript] = START_SCRIPT.exec(page);
    edit(join(WEB_BUILD, startScript), (script) => COMPILE_AHEAD + script);
    // The page would load what the other screens share before the first. `import()` does it later.
    return page.replace(SHARED_SCRIPT, '<script>sharedScript = "$1";</script>');
  });
}

export async function exportWeb() {
  const build = ['export', '--platform', 'web', '--output-dir', WEB_BUILD];
  const result = await runTool('expo', build, { env: { CI: '1' } });
  if (result.ok) speedUpStart();
  return result;
}

export async function buildIfStale() {
  if (!isStale()) return;
  console.log('Building the browser app …');
  const { ok, output } = await exportWeb();
  if (!ok) stop(`The browser build failed:\n${output.trim()}`);
}
