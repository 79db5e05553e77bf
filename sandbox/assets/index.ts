import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { artistById } from '../world/artists';
import type { Asset } from './asset';
import { drawHistoryIcon } from './historyIcons';
import { vunoMark, wordMark } from './marks';
import { recordingOf, tunes } from './music';
import { pages } from './pages';
import { stream } from './streams';

const here = dirname(fileURLToPath(import.meta.url));
/** A picture is added by putting it here: it is served under its name. */
const folder = join(here, 'pictures/');
const types = { webp: 'image/webp', png: 'image/png' };

function mark(path: string): Asset | null {
  const icon = drawHistoryIcon(path);
  if (icon) return { type: 'image/svg+xml', body: icon };
  const [, kind, id = ''] = /^\/assets\/(mark|vossel-mark|vuno-mark)-(\w+)\.svg$/.exec(path) ?? [];
  if (!artistById(id)) return null;
  return { type: 'image/svg+xml', body: kind === 'vuno-mark' ? vunoMark : wordMark(id) };
}

function picture(path: string): Asset | null {
  const [, name, ending] =
    /^\/assets\/((?:(?:albums|badges|cards|news|photos|posts|rooms|votes)\/)?[\w-]+)\.(webp|png)$/.exec(
      path,
    ) ?? [];
  if (!name) return null;
  // The app asks for many pictures as ".png". Those with soft shades are kept as WebP, a sixth of the
  // size, and go out under their true type.
  const kept = (['png', 'webp'] as const).find(
    (format) => (format === ending || ending === 'png') && existsSync(`${folder}${name}.${format}`),
  );
  return kept ? { type: types[kept], body: readFileSync(`${folder}${name}.${kept}`) } : null;
}

function video(path: string): Asset | null {
  const [, name] = /^\/assets\/((?:rooms\/)?[\w-]+)\.mp4$/.exec(path) ?? [];
  const file = join(here, `videos/${name}.mp4`);
  return name && existsSync(file) ? { type: 'video/mp4', body: readFileSync(file) } : null;
}

/** "tide-180.mp3" is the tune, three minutes long. */
function recording(path: string): Asset | null {
  const [, name, seconds] = /^\/assets\/music\/(\w+)-(\d{1,3})\.mp3$/.exec(path) ?? [];
  const tune = tunes.find((known) => known === name);
  return tune ? { type: 'audio/mpeg', body: recordingOf(tune, Number(seconds)) } : null;
}

const HUGE = 17 * 1024 * 1024;

/** What lies on the phone that the browser plays. */
function libraryPhoto(path: string): Asset | null {
  const [, name, ending] = /^\/assets\/library\/(\w+)\.(jpg|gif)$/.exec(path) ?? [];
  const isHuge = name === 'huge';
  const file = `${folder}library/${isHuge ? 'portrait' : name}.${ending}`;
  if (!name || !existsSync(file)) return null;
  const photo = readFileSync(file);
  return {
    type: ending === 'gif' ? 'image/gif' : 'image/jpeg',
    // What follows a JPEG's end is of no account to those who show it.
    body: isHuge ? Buffer.concat([photo], HUGE) : photo,
  };
}

const served = new Map<string, Asset>();

/** The static file at a path of the sandbox's address, or null when there is none. */
export function assetAt(path: string): Asset | null {
  const known = served.get(path);
  if (known) return known;
  const page = Object.hasOwn(pages, path) ? pages[path] : undefined;
  const asset = page
    ? { type: 'text/html; charset=utf-8', body: page() }
    : (mark(path) ??
      picture(path) ??
      libraryPhoto(path) ??
      video(path) ??
      stream(path) ??
      recording(path));
  if (asset) served.set(path, asset);
  return asset;
}
