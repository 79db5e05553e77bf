/*
 * Offers the single delete row in the sheet of a fan's own post. Opening it logs a view, and a
 * press calls for the dialog through a prop; nothing is deleted here.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { tavioColors } from '@/design-system/tokens';
import type { LogProperties } from './feedLog';
import { SheetRow } from './SheetRow';

interface DeleteBottomSheetProps {
  logProperties: LogProperties;
  showDeleteMimoraDialog: () => void;
}

/** What fans can do with a post of their own. */
export function DeleteBottomSheet({
  logProperties,
  showDeleteMimoraDialog,
}: DeleteBottomSheetProps) {
  const { t } = useTranslation();
  const onView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_DELETE, logProperties),
  );
  // Runs once per mounting. The effect event reads the current logProperties without being a
  // dependency, so new properties do not log a second view.
  useEffect(() => onView(), []);

  return (
    <SheetRow
      icon={assets.ICON_DELETE}
      text={t('MIMORA_FEED_MORE_BUTTON_DELETE')}
      color={tavioColors.Red500}
      onPress={() => {
        showDeleteMimoraDialog();
        logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_DELETE, logProperties);
      }}
    />
  );
}
