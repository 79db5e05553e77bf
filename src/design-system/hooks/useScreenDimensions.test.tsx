import { renderHook } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { useScreenDimensions } from './useScreenDimensions';

test.each([
  ['beside the bars', 640],
  ['behind the bars', 712],
])('the height is the whole screen for a window %s', (_case, height) => {
  const scales = { width: 360, scale: 2, fontScale: 1 };
  vi.spyOn(Dimensions, 'get').mockImplementation((name) => ({
    ...scales,
    height: name === 'screen' ? 712 : height,
  }));
  const insets = { top: 24, bottom: 48, left: 0, right: 0 };
  const { result } = renderHook(useScreenDimensions, {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    ),
  });
  expect(result.current).toMatchObject({ width: 360, height: 712 });
});
