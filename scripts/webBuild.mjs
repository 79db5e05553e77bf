import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { runTool, stop } from './run.mjs';
import { speedUpStart } from './speedUpStart.mjs';

export const WEB_BUILD = 'build/web';
const SOURCES = [
  'src',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/speedUpStart.mjs',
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

export async function exportWeb() {
  const build = ['export', '--platform', 'web', '--output-dir', WEB_BUILD];
  const result = await runTool('expo', build, { env: { CI: '1' } });
  if (result.ok) speedUpStart(WEB_BUILD);
  return result;
}

export async function buildIfStale() {
  if (!isStale()) return;
  console.log('Building the browser app …');
  const { ok, output } = await exportWeb();
  if (!ok) stop(`The browser build failed:\n${output.trim()}`);
}
