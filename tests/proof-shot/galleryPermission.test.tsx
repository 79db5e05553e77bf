/*
 * Checks that saving a proof shot on an old phone waits for the permission to write. The view
 * model gets a fixed picture and mocked library calls, so what remains under test is the order of
 * asking, being refused, closing the question and saving. One hook instance lives through both
 * presses, and the spy on saving counts across them.
 */
import '../harness/sandbox';
import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import { useEtiquetteResultViewModel } from '@/container/proofShot/result/useEtiquetteResultViewModel';
import { getQueryClient } from '@/data';
import { device } from '@/platform/device';
import { photoLibrary } from '@/platform/photoLibrary';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';

vi.mock('@/platform/viewCapture', () => ({
  captureView: async () => 'data:image/jpeg;base64,aGVsbG8=',
}));

const navigation = { goBack: vi.fn(), isFocused: () => true };
const page = { navigation, route: { params: { logProperties: {} } } } as never;
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <NavigationContext value={navigation as never}>{children}</NavigationContext>
  </QueryClientProvider>
);

test('an old phone saves nothing before the fan has opened the gallery to the app', async () => {
  // Up to level 28 Android wants a storage permission for writing to the gallery; from 29 on the
  // refusal that this test needs would have no meaning.
  vi.spyOn(device, 'apiLevel', 'get').mockReturnValue(28);
  vi.spyOn(photoLibrary, 'writeToCache').mockResolvedValue('blob:1');
  const save = vi.spyOn(photoLibrary, 'save').mockResolvedValue();
  simulatedPhone.permission('storageWrite', 'denied');
  const { result } = renderHook(() => useEtiquetteResultViewModel(page), { wrapper });

  await act(() => result.current.onSavePress());
  expect(result.current.isGalleryRefused).toBe(true);
  expect(save).not.toHaveBeenCalled();

  act(() => result.current.onGalleryClose());
  simulatedPhone.permission('storageWrite', 'granted');
  // The promise is dropped here; going back is awaited instead, as the sign that the saving has
  // ended.
  act(() => void result.current.onSavePress());
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalled());
  expect(result.current.isGalleryRefused).toBe(false);
  expect(save).toHaveBeenCalledTimes(1);
});
