import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { initI18n } from '@/core/i18n';
import { RichText } from './RichText';

test('tagged parts are drawn apart, and values and translated texts stay as they are', async () => {
  await initI18n();
  const write = vi.fn();
  const email = 'a<b>&"c"@tavio.test';
  render(
    <>
      <RichText
        role="note"
        i18nKey="SIGN_IN_CODE_DESC"
        values={{ email }}
        tags={{ email: <Text role="link" onPress={write} /> }}
      />
      <RichText role="note" i18nKey="Today: <strong>3 cards</strong>. I <3 them & you" />
    </>,
  );

  const texts = screen.getAllByRole('note').map((note) => note.textContent);
  expect(texts).toEqual([
    `Please enter the 6-digit verification code sent to ${email}`,
    'Today: 3 cards. I <3 them & you',
  ]);
  expect(screen.getByText('3 cards').tagName).toBe('SPAN');
  fireEvent.click(screen.getByRole('link', { name: email }));
  expect(write).toHaveBeenCalledOnce();
});
