import { makeMutable } from 'react-native-reanimated';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fadeIn, fadeInAndDelayedFadeOut, fadeOut, fadeOutWithDelay } from './fade';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('one opacity or several fade in, and out again at once or after a while', () => {
  const [header, buttons] = [makeMutable(0), makeMutable(0.5)];
  const opacitiesAfter = (ms: number) => {
    vi.advanceTimersByTime(ms);
    return [header.get(), buttons.get()];
  };

  fadeIn(header);
  expect(opacitiesAfter(1000)).toEqual([1, 0.5]);
  fadeOut([header, buttons]);
  expect(opacitiesAfter(1000)).toEqual([0, 0]);
  fadeInAndDelayedFadeOut([header, buttons]);
  expect(opacitiesAfter(1000)).toEqual([1, 1]);
  expect(opacitiesAfter(5000)).toEqual([0, 0]);
  fadeIn(buttons);
  vi.advanceTimersByTime(1000);
  fadeOutWithDelay([header, buttons]);
  expect(opacitiesAfter(1000)).toEqual([0, 1]);
  expect(opacitiesAfter(5000)).toEqual([0, 0]);
});
