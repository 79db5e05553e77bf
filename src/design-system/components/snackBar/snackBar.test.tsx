import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { links } from '@/platform/links';
import { SnackBar } from './index';

afterEach(cleanup);

test('a tap opens the link, if there is one', () => {
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  const { container, rerender } = render(<SnackBar bannerDescriptionText="News" />);
  fireEvent.click(screen.getByText('News'));
  expect(open).not.toHaveBeenCalled();
  expect(container.querySelector('img')).toBeNull();

  rerender(<SnackBar bannerDescriptionText="News" href="https://tavio.test/news" />);
  fireEvent.click(screen.getByRole('link'));
  expect(open).toHaveBeenCalledWith('https://tavio.test/news');
  expect(container.querySelector('img')).not.toBeNull();
});
