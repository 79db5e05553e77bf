import { afterEach, expect, test, vi } from 'vitest';
import androidFonts from '../fonts/androidFonts.json';
// Loaded once before the tests, whose own time would not do for it on a busy machine.
import '.';

/** The tokens as a device with this language builds them at start. */
async function tokensIn(language: string) {
  vi.resetModules();
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue([language, 'ko-KR']);
  return import('.');
}

afterEach(() => void vi.restoreAllMocks());

test.each([
  ['en-GB', 1],
  ['ko-KR', 1],
  ['ja-JP', 0.9],
  ['fr-CA', 0.9],
])('texts on a device in %s have %d of their size', async (language, factor) => {
  const { tavioTypography, typography } = await tokensIn(language);
  expect(tavioTypography.LargetitleSB30).toMatchObject({
    fontSize: 30 * factor,
    lineHeight: 40 * factor,
    letterSpacing: -0.6 * factor,
  });
  expect(typography.title_1.fontSize).toBe(24 * factor);
  expect(typography.title_7).toMatchObject({ fontSize: 30, lineHeight: 36 });
});

test('every font that a text uses is registered, on the phone and in the browser', async () => {
  const { tavioTypography, typography } = await tokensIn('en');
  const styles = [...Object.values(tavioTypography), ...Object.values(typography)];
  const inUse = [...new Set(styles.map(({ fontFamily }) => fontFamily))].sort();
  const inBrowser = [...document.head.innerHTML.matchAll(/font-family: "([^"]+)"/g)];

  expect(androidFonts.map(({ fontFamily }) => fontFamily).sort()).toEqual(inUse);
  expect([...new Set(inBrowser.map(([, family]) => family))].sort()).toEqual(inUse);
});

test('only the image delivery service is asked for a density', async () => {
  vi.stubGlobal('devicePixelRatio', 2.625);
  vi.resetModules();
  const { settings } = await import('@/platform/settings');
  vi.spyOn(settings, 'get').mockReturnValue('images.tavio.test');
  const { mipmapImageUri } = await import('.');
  expect(mipmapImageUri('https://images.tavio.test/a/b/public')).toBe(
    'https://images.tavio.test/a/b/3x',
  );
  expect(mipmapImageUri('https://cdn.test/a/b/public')).toBe('https://cdn.test/a/b/public');
  vi.unstubAllGlobals();
});
