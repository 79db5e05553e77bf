import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { useGalleryQuestion } from './useGalleryQuestion';

afterEach(() => void vi.restoreAllMocks());

test.each([
  [35, 'denied', 'denied', { isYes: true, questions: 0 }],
  [28, 'limited', 'denied', { isYes: true, questions: 0 }],
  [28, 'blocked', 'granted', { isYes: false, questions: 0 }],
  [28, 'denied', 'granted', { isYes: true, questions: 1 }],
  [28, 'denied', 'blocked', { isYes: false, questions: 1 }],
] as const)(
  'on API level %i with a gallery that is %s and then %s: %o',
  async (apiLevel, status, answer, { isYes, questions }) => {
    vi.spyOn(device, 'apiLevel', 'get').mockReturnValue(apiLevel);
    vi.spyOn(permissions.storageWrite, 'status').mockResolvedValue(status);
    const request = vi.spyOn(permissions.storageWrite, 'request').mockResolvedValue(answer);
    const { result } = renderHook(useGalleryQuestion);
    expect(await act(() => result.current.ask())).toBe(isYes);
    expect(result.current.isRefused).toBe(!isYes);
    expect(request).toHaveBeenCalledTimes(questions);
  },
);
