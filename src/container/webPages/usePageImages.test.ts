import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { logEvent } from '@/core/analytics';
import { saveImageToCameraRoll, shareBase64Image } from '@/core/photoLibrary';
import { usePageImages } from './usePageImages';

vi.mock('@/core/photoLibrary');
vi.mock('@/core/analytics');
vi.mock('@/core/logger');
beforeEach(() => vi.clearAllMocks());

test.each([
  ['data:image/png;base64,AA==', true],
  ['https://web.tavio.test/card.png', true],
  ['file:///data/user/0/tavio/databases/keys', false],
  ['/private/var/keys', false],
  ['http:/private/keys', false],
  [undefined, false],
])('from a page, %s is a picture to keep or share: %s', async (image, isTaken) => {
  const { save, share } = renderHook(() => usePageImages('TopLoader')).result.current;
  expect(await act(() => save({ image }))).toBe(isTaken);
  await share({ image });
  expect(saveImageToCameraRoll).toHaveBeenCalledTimes(isTaken ? 1 : 0);
  expect(shareBase64Image).toHaveBeenCalledTimes(isTaken ? 1 : 0);
});

test('the app logs what a page names with its properties', async () => {
  const { save } = renderHook(() => usePageImages('TopLoader')).result.current;
  const image = 'data:image/png;base64,AA==';
  await act(() => save({ image, logEventName: 'NAME_ALONE' }));
  await act(() => save({ image, logEventName: 'KEPT', logProperties: { frame: 'gold' } }));
  expect(vi.mocked(logEvent).mock.calls).toEqual([['KEPT', { frame: 'gold' }]]);
});
