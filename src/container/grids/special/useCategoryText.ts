import { useTranslation } from 'react-i18next';
import { TavioArtistCategory } from '@/constants/enumerations';
import { useArtistStore } from '@/stores';

/** A text that names the classes of cards, which differ between the categories of artists. */
export function useCategoryText(key: string): string {
  const { t } = useTranslation();
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo);
  return t(`${key}_${artist?.category ?? TavioArtistCategory.A}`);
}
