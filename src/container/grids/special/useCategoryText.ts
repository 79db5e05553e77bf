import { useTranslation } from 'react-i18next';
import { useArtistCategory } from '@/stores';

/** A text that names the classes of cards, which differ between the categories of artists. */
export function useCategoryText(key: string): string {
  const { t } = useTranslation();
  return t(`${key}_${useArtistCategory()}`);
}
