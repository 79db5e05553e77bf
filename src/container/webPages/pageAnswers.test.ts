import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { beforeEach, expect, test } from 'vitest';
import { getHttpClient } from '@/core/api';
import { getQueryClient } from '@/data';
import { ArtistStore } from '@/stores';
import { currentArtistAnswer, currentArtistAnswerV2, userAnswer } from './pageAnswers';

const artists = [
  { id: 'vellora', category: 'A', wasReleased: true, contracts: {} },
  { id: 'ondrel', category: 'B', wasReleased: false },
];

beforeEach(() => {
  getQueryClient().clear();
  getHttpClient().defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const answer = { status: 200, statusText: '', headers: {}, config, data: artists };
    if (config.url?.endsWith('/artists')) return answer;
    throw new AxiosError('No', 'ERR', config, null, { ...answer, status: 400 });
  };
});

test.each([
  ['', undefined, undefined],
  ['ondrel', { artist: 1 }, { artist: 'ondrel', category: 'B', wasReleased: false }],
  ['gone', { artist: -1 }, { artist: 'gone', category: 'A', wasReleased: true }],
])('with the selected artist “%s” a page hears %j and %j', async (artist, place, record) => {
  ArtistStore.getState().setSelectedArtistName(artist);
  expect(await currentArtistAnswer()).toEqual(place);
  expect(await currentArtistAnswerV2()).toEqual(record);
});

test('a page hears the rest when the server doesn’t tell who the fan is', async () => {
  expect(JSON.parse(JSON.stringify(await userAnswer()))).toEqual({
    accessToken: null,
    tavioVersion: expect.any(String),
  });
});
