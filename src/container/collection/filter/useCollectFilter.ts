import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useArtistIdIfAny } from '@/data';
import {
  appliedCollectFilterToQueryParams,
  appliedCollectFilterToQueryParamsForUnitGrid,
} from './collectFilterParams';
import {
  toggleChoice,
  withoutChoice,
  type CollectFilterChoice,
  type CollectFilterKey,
  type SelectedCollectFilters,
} from './selectedCollectFilter';

interface CollectFilterState {
  /** Whose members and seasons these are. */
  artistId: string | undefined;
  selected?: SelectedCollectFilters;
  applied?: SelectedCollectFilters;
  isBandActive: boolean;
}

/** Events name members, whose ids say nothing outside, and the values of all else. */
const eventProperties = (filters: SelectedCollectFilters = []) =>
  Object.fromEntries(
    filters.map(({ key, values }) =>
      key === 'artist'
        ? ['member', values.map(({ title }) => title)]
        : [key, values.map(({ value }) => value)],
    ),
  );

/**
 * What a screen's grid of cards is filtered by. `CollectFilter` takes all of it, and the grid's query
 * `appliedCollectFilterToQueryParams` of the applied filters.
 */
export function useCollectFilter({ from }: { from?: string } = {}) {
  const artistId = useArtistIdIfAny();
  const [stored, setFilter] = useState<CollectFilterState>({ artistId, isBandActive: false });

  // Another artist's choices never get as far as a request for this one's cards.
  let filter = stored;
  if (stored.artistId !== artistId) {
    filter = { artistId, isBandActive: false };
    setFilter(filter);
  }

  const select = (change: (selected?: SelectedCollectFilters) => SelectedCollectFilters) =>
    setFilter((latest) => ({ ...latest, selected: change(latest.selected) }));

  return {
    from,
    selectedCollectFilters: filter.selected,
    appliedCollectFilters: filter.applied,
    isBandActive: filter.isBandActive,
    handleSelectCollectFilter: (key: CollectFilterKey, choice: CollectFilterChoice) =>
      select((selected) => toggleChoice(selected, key, choice)),
    handleRemoveCollectFilter: (value: string) =>
      select((selected) => withoutChoice(selected, value)),
    /** Takes back the choices in the sheet; the grid stays as it is until they are applied. */
    handleResetCollectFilter: () => {
      select(() => []);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_FILTER_RESET, { from });
    },
    handleApplyCollectFilter: () => {
      setFilter((latest) => ({ ...latest, applied: latest.selected }));
      const choices = eventProperties(filter.selected);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_FILTER_CTA, { from, ...choices });
    },
    /** Drops what was chosen and not applied. */
    handleCloseCollectFilter: () =>
      setFilter((latest) => ({ ...latest, selected: latest.applied })),
    handleResetAppliedCollectFilter: (isSilent = false) => {
      setFilter({ artistId, isBandActive: false });
      if (!isSilent) logEvent(ANALYTICS_EVENT_KEY.CLICK_FILTER_RESET, { from });
    },
    handleToggleBandActive: () => {
      const isBandActive = !filter.isBandActive;
      setFilter((latest) => ({ ...latest, isBandActive }));
      logEvent(ANALYTICS_EVENT_KEY.CLICK_BAND, { from, status: isBandActive ? 'on' : 'off' });
    },
    appliedCollectFilterToQueryParams,
    appliedCollectFilterToQueryParamsForUnitGrid,
  };
}

export type CollectFilterViewModel = ReturnType<typeof useCollectFilter>;
