/*
 * Runs the hook against the real artist store and notes at each render whether it reports any
 * filter. Looking at the final result alone would miss a single render with the wrong artist's
 * choices.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { Artist } from '@/domain/artist';
import { ArtistStore } from '@/stores';
import { useCollectFilter } from './useCollectFilter';

const choose = (id: string) => ArtistStore.setState({ currentArtistInfo: { id } as Artist });

test('one artist’s choices are never there while another is shown, nor afterwards', () => {
  choose('vellora');
  const seen: string[] = [];
  const { result } = renderHook(() => {
    const filter = useCollectFilter();
    const isFiltered = Boolean(filter.appliedCollectFilters?.length) || filter.isBandActive;
    // The artist is read from the store itself, so the note doesn't rely on the hook under test.
    seen.push(`${ArtistStore.getState().currentArtistInfo?.id} ${isFiltered ? 'filtered' : 'all'}`);
    return filter;
  });
  act(() => result.current.handleSelectCollectFilter('artist', { value: '11', title: 'Ilvane' }));
  act(() => {
    result.current.handleApplyCollectFilter();
    result.current.handleToggleBandActive();
  });
  act(() => choose('ondrel'));
  // Coming back shows that the choices were dropped and not just hidden.
  act(() => choose('vellora'));
  expect(new Set(seen)).toEqual(new Set(['vellora all', 'vellora filtered', 'ondrel all']));
  expect(seen.at(-1)).toBe('vellora all');
  expect(result.current.selectedCollectFilters).toBeUndefined();
});
