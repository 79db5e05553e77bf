import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { crashReporting } from '@/platform/crashReporting';
import { I18nContainer } from './I18nContainer';

afterEach(() => vi.restoreAllMocks());

test('a screen that throws is reported, uncovered by the launch screen, and drawn anew by a retry', async () => {
  const recordError = vi.spyOn(crashReporting, 'recordError').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  document.body.insertAdjacentHTML('beforeend', '<div id="launch"></div>');
  let starts = 0;
  function Screen() {
    const [start] = useState(() => (starts += 1));
    if (start <= 2) throw new Error('broken');
    return <Text>whole</Text>;
  }

  // React draws a failed tree a second time before it gives up.
  render(
    <I18nContainer>
      <Screen />
    </I18nContainer>,
  );
  const retry = await screen.findByRole('button', { name: 'Refresh' });
  await waitFor(() => expect(document.getElementById('launch')).toBeNull());
  fireEvent.click(retry);
  await screen.findByText('whole');
  expect(recordError.mock.calls.map(([error]) => error.message)).toEqual(['broken']);
});
