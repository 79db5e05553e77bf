import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { WarningMark } from '../../icons';
import { tavioColors } from '../../tokens';
import { PageReport } from '../pageReport';

interface ErrorOccurredContentProps {
  /** Default: the sign of a warning. */
  mark?: ReactElement;
  /** Without it there is no button. */
  onRefresh?: () => void;
}

/** Tells that a page could not be loaded. */
export function ErrorOccurredContent({
  mark = <WarningMark color={tavioColors.Yellow600} />,
  onRefresh,
}: ErrorOccurredContentProps) {
  const { t } = useTranslation();
  return (
    <PageReport
      role="alert"
      mark={mark}
      title={t('LOAD_FAILED_TITLE')}
      description={t('LOAD_FAILED_SUBTITLE')}
      buttonText={t('LOAD_FAILED_CTA')}
      buttonColor="Secondary"
      onPress={onRefresh}
    />
  );
}
