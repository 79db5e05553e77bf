/*
 * Leads a fan from a single row to a list of causes and, where a cause has no ready reason, on to
 * a text field. The step state picks which of the three is shown, and a view event is logged for
 * each step as it appears. Both ways end in showReportDialog with the cause and a text, so the
 * sending is left to the caller.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { tavioColors } from '@/design-system/tokens';
import type { LogProperties } from '../feedLog';
import { SheetRow } from '../SheetRow';
import { labelKeyOf, type ReportCause } from './reportCauses';
import { ReportInput } from './ReportInput';
import { ReportSelectionList } from './ReportSelectionList';

interface ReportBottomSheetProps {
  logProperties: LogProperties;
  /** Asks whether to send the report. */
  showReportDialog: (cause: ReportCause, reason: string) => void;
}

/** Leads to a report of somebody else's post: that there is one, its cause, and for some causes the details. */
export function ReportBottomSheet({ logProperties, showReportDialog }: ReportBottomSheetProps) {
  const { t } = useTranslation();
  const [step, setStep] = useState<'button' | 'cause' | 'details'>('button');
  const [cause, setCause] = useState<ReportCause>();

  // Reads the current cause and log properties without making them dependencies of the effect
  // below, so a new logProperties object doesn't log the same step again.
  const onStep = useEffectEvent(() => {
    if (step === 'button') {
      return logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_REPORT, logProperties);
    }
    const where = step === 'cause' ? { at: 'type' } : { at: 'detail', type: cause?.logId };
    logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_REPORT_BOTTOMSHEET, { ...logProperties, ...where });
  });
  useEffect(() => onStep(), [step]);

  const choose = (chosen: ReportCause) => {
    setCause(chosen);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_REPORT_BOTTOMSHEET_TYPE, {
      ...logProperties,
      type: chosen.logId,
    });
    if (chosen.reason) showReportDialog(chosen, chosen.reason);
    else setStep('details');
  };

  if (step === 'button') {
    return (
      <SheetRow
        icon={assets.ICON_REPORT}
        text={t('MIMORA_REPORT_CAUSE_CTA')}
        color={tavioColors.Mono0}
        onPress={() => {
          setStep('cause');
          logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_REPORT, logProperties);
        }}
      />
    );
  }
  if (step === 'cause' || !cause) return <ReportSelectionList onPress={choose} />;
  return (
    <ReportInput
      title={t(labelKeyOf(cause))}
      onReport={(details) => {
        showReportDialog(cause, details);
        logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_REPORT_BOTTOMSHEET_CTA, {
          ...logProperties,
          type: cause.logId,
        });
      }}
    />
  );
}
