import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import type { Vossel } from '@/domain/cards';
import { TavioVosselBack, TavioVosselFront, TavioVosselThumbnail } from './index';

const card = {
  member: 'Mireth',
  collectionNo: '101D',
  vosselNo: 7,
  frontImage: '/front.webp',
  backImage: '/back.webp',
  thumbnailImage: '/small.webp',
  bandImageUrl: '/band.png',
  artists: ['vellora'],
} as Vossel;

const faces = {
  front: (vossel: Vossel) => <TavioVosselFront vossel={vossel} />,
  banded: (vossel: Vossel) => <TavioVosselFront vossel={vossel} isBandActive />,
  plain: (vossel: Vossel) => (
    <TavioVosselFront vossel={vossel} isBandActive isInfoVisible={false} />
  ),
  back: (vossel: Vossel) => <TavioVosselBack vossel={vossel} />,
  thumbnail: (vossel: Vossel) => <TavioVosselThumbnail vossel={vossel} isBandActive />,
};

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

test.each([
  ['A', 'front', '101D#000007'],
  ['A', 'plain', ''],
  ['A', 'back', '101D#000007'],
  ['A', 'thumbnail', '101D'],
  ['B', 'front', ''],
  ['B', 'banded', 'Mireth101D#000007'],
  ['B', 'back', '101D#000007'],
  ['B', 'thumbnail', 'Mireth101D'],
  [undefined, 'banded', ''],
  [undefined, 'back', ''],
] as const)(
  'category %s, %s: the card says "%s" once its art is there',
  async (category, face, words) => {
    vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('<svg />'));
    const artist = category && { name: 'vellora', category };
    const { container } = render(
      <QueryClientProvider client={new QueryClient()}>
        {faces[face]({ ...card, artist })}
      </QueryClientProvider>,
    );
    expect(container.textContent).toBe('');
    fireEvent.load(await screen.findByAltText(face === 'back' ? '' : 'Mireth 101D'));
    expect(container.textContent).toBe(words);
  },
);
