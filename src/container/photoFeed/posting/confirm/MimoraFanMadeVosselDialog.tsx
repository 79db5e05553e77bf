/*
 * Shows the terms as a web page and passes the answer on as true or false. It doesn't close
 * itself: its parent has to stop drawing it once onAnswer is called. The address is the same for
 * every language, and the language header is sent along with it.
 */
import { useTranslation } from 'react-i18next';
import { getLanguageHeader } from '@/core/api';
import { HostConfig } from '@/core/config';
import { PageDialog } from './PageDialog';

/** The terms under which a fan's photo may become a card. */
export function MimoraFanMadeVosselDialog({ onAnswer }: { onAnswer: (isAgreed: boolean) => void }) {
  const { t } = useTranslation();
  return (
    <PageDialog
      url={HostConfig.MIMORA_FAN_MADE_TERMS_URL}
      headers={getLanguageHeader()}
      buttonVariant="double"
      rightButtonText={t('MIMORA_EVENT_POLICY_WEB_VIEW_AGREEMENT_OK')}
      onLeftButtonPress={() => onAnswer(false)}
      onRightButtonPress={() => onAnswer(true)}
    />
  );
}
