import i18next from 'i18next';
import { useEffect } from 'react';
import { getQueryClient } from '@/data';

/** Answers of the server are in the language that it was asked in, so a new language outdates them. */
export function useLanguageChange(): void {
  useEffect(() => {
    const outdate = () => void getQueryClient().invalidateQueries({ refetchType: 'none' });
    i18next.on('languageChanged', outdate);
    return () => i18next.off('languageChanged', outdate);
  }, []);
}
