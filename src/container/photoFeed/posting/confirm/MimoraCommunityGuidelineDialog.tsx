/*
 * Shows the community guidelines as a web page in a dialog with a single button, and logs both the
 * view and the press that closes it.
 */
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { HostConfig } from '@/core/config';
import type { TypeLog } from '../missionLog';
import { PageDialog } from './PageDialog';

interface MimoraCommunityGuidelineDialogProps {
  close: () => void;
  typeLog: TypeLog;
}

/** What fans may post. */
export function MimoraCommunityGuidelineDialog({
  close,
  typeLog,
}: MimoraCommunityGuidelineDialogProps) {
  const { i18n } = useTranslation();
  const { MIMORA_GUIDELINES_URL_KO, MIMORA_GUIDELINES_URL_EN } = HostConfig;
  // Only the exact code 'ko' gets the Korean page; any other language gets the English one.
  return (
    <PageDialog
      url={i18n.language === 'ko' ? MIMORA_GUIDELINES_URL_KO : MIMORA_GUIDELINES_URL_EN}
      buttonVariant="single"
      onView={() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD_POLICY_GUIDELINES, typeLog)}
      onPress={() => {
        close();
        logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_POLICY_GUIDELINES_CTA, typeLog);
      }}
    />
  );
}
