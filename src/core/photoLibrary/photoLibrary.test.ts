import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { saveImageToCameraRoll, shareBase64Image } from '.';

const PNG = 'data:image/png;base64,aGVsbG8=';
const NOW = new Date('2026-03-04T05:06:07Z');

/** What the browser was told to download: names and contents. */
const saved: [name: string, text: string][] = [];
const blobs = new Map<string, Blob>();

beforeEach(() => {
  vi.useFakeTimers({ now: NOW, toFake: ['Date'] });
  saved.length = 0;
  URL.createObjectURL = (blob) => {
    const address = `blob:${blobs.size}`;
    blobs.set(address, blob as Blob);
    return address;
  };
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    saved.push([this.download, this.href]);
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.stubGlobal('fetch', async (url: string) =>
    url.includes('missing') ? new Response('gone', { status: 404 }) : new Response(url),
  );
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('images of every form are saved under one time and their index', async () => {
  await saveImageToCameraRoll([PNG, 'https://tavio.test/a.jpg']);
  expect(saved.map(([name]) => name)).toEqual(['20260304050607_0.png', '20260304050607_1.png']);
  await saveImageToCameraRoll(PNG);
  expect(saved.at(-1)?.[0]).toBe('20260304050607_0.png');
  // Browsers look up the address without its fragment.
  expect(blobs.get(saved.at(-1)![1].replace(/#.*/, ''))?.size).toBe('hello'.length);
});

test.each([
  ['https://tavio.test/v/clip.mov', 'mov'],
  ['https://tavio.test/v/clip.mp4?t=1', 'mp4'],
  ['https://tavio.test/v/clip.mov?x', 'mov'],
  ['https://tavio.test/v/clip.webm', 'webm'],
  ['https://tavio.test/v/a-longer-name', 'mp4'],
  ['https://tavio.test/v/', 'mp4'],
  ['https://tavio.test/v/clip.?', 'mp4'],
])('the video %s is saved as %s', async (url, type) => {
  await saveImageToCameraRoll(url, true);
  expect(saved.map(([name]) => name)).toEqual([`20260304050607_0.${type}`]);
});

test.each([
  ['content://media/1', 'Unsupported image format : content://media/1'],
  ['https://tavio.test/missing.png', '404'],
])('%s fails the save, and nothing of the call is saved', async (source, reason) => {
  await expect(saveImageToCameraRoll([PNG, source])).rejects.toThrow(reason);
  expect(saved).toEqual([]);
});

test('an image is shared as a file, a web address as it is, and a failure harms nobody', async () => {
  const share = vi.fn().mockResolvedValue(undefined);
  vi.stubGlobal('navigator', { canShare: () => true, share });
  await shareBase64Image(PNG);
  await vi.waitFor(() =>
    expect(share).toHaveBeenCalledWith({ files: [expect.objectContaining({ type: 'image/png' })] }),
  );
  share.mockRejectedValue(new Error('no'));
  await shareBase64Image('https://tavio.test/a.png');
  expect(share).toHaveBeenLastCalledWith({ url: 'https://tavio.test/a.png' });
  await shareBase64Image('data:image/png;base64,%%%');
  expect(share).toHaveBeenCalledTimes(2);
});
