import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { requestAndroidStoragePermission, useCameraPermission } from '.';

beforeEach(() => void vi.spyOn(console, 'log').mockImplementation(() => {}));
afterEach(() => {
  vi.restoreAllMocks();
  sessionStorage.clear();
});

test.each([
  [35, 'denied', 'saved'],
  [28, 'granted', 'saved'],
  [28, 'denied', 'refused'],
] as const)('on API level %i with storage %s an image is %s', async (apiLevel, answer, result) => {
  vi.spyOn(device, 'apiLevel', 'get').mockReturnValue(apiLevel);
  simulatedPhone.permission('storageWrite', answer);
  const actions = { onGranted: () => 'saved', onDenied: async () => 'refused' };
  expect(await requestAndroidStoragePermission(actions)).toBe(result);
});

test('the camera is asked for once; back from the settings the answer is only read', async () => {
  const request = vi.spyOn(permissions.camera, 'request').mockResolvedValue('blocked');
  const { result } = renderHook(useCameraPermission);
  expect(result.current.cameraPermissionStatus).toBeUndefined();
  await waitFor(() => expect(result.current.cameraPermissionStatus).toBe('blocked'));

  const comeBack = () => act(async () => simulatedPhone.appState('active'));
  await comeBack();
  expect(result.current.cameraPermissionStatus).toBe('denied');
  simulatedPhone.permission('camera', 'granted');
  await comeBack();
  expect(result.current.cameraPermissionStatus).toBe('granted');
  expect(request).toHaveBeenCalledTimes(1);
});

test('a question that can’t be asked leaves the answer open, and the app alive', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(permissions.camera, 'status').mockRejectedValue(new Error('no'));
  const { result } = renderHook(useCameraPermission);
  await waitFor(() => expect(error).toHaveBeenCalled());
  expect(result.current.cameraPermissionStatus).toBeUndefined();
});
