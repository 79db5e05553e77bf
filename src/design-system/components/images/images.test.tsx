import { cleanup, render, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { URIImageLoader } from './index';

afterEach(cleanup);

const square = '<svg viewBox="0 0 1 1"><rect width="1" height="1"/></svg>';

test.each([
  ['https://static.tavio.test/mark.SVG', 'vector'],
  ['https://static.tavio.test/mark.svg?v=2', 'image'],
  ['https://static.tavio.test/card.png', 'image'],
  ['https://localhost/card', 'image'],
])('%s is drawn as %s', async (uri, kind) => {
  const fetched = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(square));
  const { container } = render(<URIImageLoader uri={uri} width={10} height={10} />);
  await waitFor(() =>
    expect(container.querySelector(kind === 'vector' ? 'svg rect' : 'img')).not.toBeNull(),
  );
  expect(fetched).toHaveBeenCalledTimes(kind === 'vector' ? 1 : 0);
  fetched.mockRestore();
});

test('nothing is drawn without an address', () => {
  expect(render(<URIImageLoader uri="" />).container.innerHTML).toBe('');
});
