/*
 * Offers the ways to divide cards and keeps the chosen one, starting with the artist.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TavioArtistCategory } from '@/constants/enumerations';
import { ActivityControllerCountMyVosselsByArtistKind as groupings } from '@/constants/serverEnumerations';
import type { FilterEntry } from '@/design-system/components/radioButtonFilter';
import { useArtistStore } from '@/stores';

/**
 * Its value goes to the query; its label is only for display.
 */
export type Grouping = FilterEntry<groupings>;

/** By what the cards of the selected artist are divided. */
export function useGrouping() {
  const { t } = useTranslation();
  // Undefined while no artist is selected, and the label is then CLASS.
  const category = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.category);
  const classLabel = category === TavioArtistCategory.B ? t('TYPE') : t('CLASS');
  const filterList: Grouping[] = [
    { label: t('ARTIST'), value: groupings.member },
    { label: t('SEASON'), value: groupings.season },
    { label: classLabel, value: groupings.class },
    { label: t('ON_OFFLINE'), value: groupings.on_offline },
  ];
  // The list is never empty, hence the assertion. It is rebuilt on each render, so compare entries
  // by value, not by identity.
  const [selectedFilter, setSelectedFilter] = useState(filterList[0]!);
  return { filterList, selectedFilter, setSelectedFilter };
}
