import { useTranslation } from 'react-i18next';
import { DarkLabel } from './DarkLabel';

/** Which of a vote's polls it is, counted from 1. */
export function StepLabel({ poll, pollsLength }: { poll: number; pollsLength: number }) {
  const { t } = useTranslation();
  return <DarkLabel labelText={t('SOLVANE_STEP', { n: poll, m: pollsLength })} />;
}
