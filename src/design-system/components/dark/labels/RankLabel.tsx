import { useTranslation } from 'react-i18next';
import { getOrdinal } from '@/utils/numberFormat';
import { DarkLabel } from './DarkLabel';

interface RankLabelProps {
  rank: number;
  /** The chip's look, where it is not the usual one: the first place strong, all others lighter. */
  type?: string;
}

/** "1st", "22nd", or what the fan's language says for it. */
export function RankLabel({ rank, type = rank === 1 ? 'rankFirst' : 'rankRest' }: RankLabelProps) {
  const { t, i18n } = useTranslation();
  const isEnglish = i18n.resolvedLanguage === 'en';
  return (
    <DarkLabel
      type={type}
      labelText={isEnglish ? `${rank}${getOrdinal(rank)}` : t('SOLVANE_RANK', { rank })}
    />
  );
}
