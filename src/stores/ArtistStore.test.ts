import { expect, test } from 'vitest';
import { getCachedArtistList, getQueryClient, QUERY_KEYS } from '@/data';
import type { ArtistDto } from '@/domain/artist';
import { ArtistStore } from './index';

const vellora: ArtistDto = {
  id: 'vellora',
  name: 'vellora',
  title: 'Vellora',
  logoImageUrl: 'logo.png',
  contracts: { Vuno: '0x1', Vossel: '0x2', Governor: '0x3' },
  fandomName: 'Velvets',
  category: 'B',
  wasReleased: false,
  vunoTokenId: 1,
  primaryImageUrl: 'primary.png',
};

test('the selected artist gets its record once the artist list is cached', () => {
  const { setSelectedArtistName, getArtistFlag, getCurrentArtist } = ArtistStore.getState();
  const unknown = { category: 'A', wasReleased: true };
  expect(getCachedArtistList()).toBeNull();
  expect(getArtistFlag()).toEqual(unknown);

  setSelectedArtistName('vellora');
  expect(getCurrentArtist()).toBe('vellora');
  expect(ArtistStore.getState().currentArtistInfo).toBeUndefined();

  getQueryClient().setQueryData(QUERY_KEYS.artist.list(), { status: 200, data: [vellora] });
  setSelectedArtistName('vellora');
  expect(ArtistStore.getState().currentArtistInfo).toMatchObject({ logoImgUrl: 'logo.png' });
  expect(getArtistFlag(null)).toEqual({ category: 'B', wasReleased: false });
  expect(getArtistFlag('')).toEqual(unknown);
});
