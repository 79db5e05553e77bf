/*
 * Joins a top button and its modal for one notice, and keeps the "new" mark in step with whether
 * that notice has been read. On mount, and whenever another notice arrives, the stored status is
 * looked up and sets the parent's mark. A press clears the mark, and the read status is saved
 * separately, through the content's onView.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { NoticeIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SendLogEvent } from '../chat';
import type { LiveSessionNotice } from '../player/LiveSessionNotice';
import { LiveSessionModalContent } from './LiveSessionModalContent';
import { LiveSessionModalTitle } from './LiveSessionModalTitle';
import { LiveSessionTopModal } from './LiveSessionTopModal';
import { TopButton } from './TopButton';
import { useNoticeReadStatus } from './useNoticeReadStatus';

interface LiveSessionNotificationButtonProps {
  liveSessionNotice: LiveSessionNotice;
  sendLogEvent: SendLogEvent;
  isNew: boolean;
  setIsNew: (isNew: boolean) => void;
}

/** Opens what the member has announced to the viewers. */
export function LiveSessionNotificationButton({
  liveSessionNotice,
  sendLogEvent,
  isNew,
  setIsNew,
}: LiveSessionNotificationButtonProps) {
  const { t } = useTranslation();
  const { artistMemberId, id, content, createdAt } = liveSessionNotice;
  const { checkNoticeRead, saveNoticeRead } = useNoticeReadStatus({ artistMemberId, id });

  // Effect events reach the latest functions without being dependencies, so the lookup depends on
  // the notice's ids alone and not on each render.
  const check = useEffectEvent(checkNoticeRead);
  const mark = useEffectEvent(setIsNew);
  useEffect(() => {
    // Guards against a late answer. If notice 7 gives way to notice 8 while 7 is still being
    // looked up, the result for 7 is dropped. A failed lookup leaves the mark as it was.
    let isCurrent = true;
    check().then(
      (isRead) => isCurrent && mark(!isRead),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [artistMemberId, id]);

  // Clears the mark at once, for this view only. What makes the notice count as read at the next
  // lookup is saveNoticeRead, passed to the content below.
  const press = () => {
    sendLogEvent('CLICK_LIVE_NOTIFICATION');
    setIsNew(false);
  };
  const title = t('LIVE_SESSION_NOTICE_TITLE');
  return (
    <LiveSessionTopModal.Provider>
      <TopButton Icon={NoticeIcon} label={title} isNew={isNew} onPress={press} />
      <LiveSessionTopModal.Modal>
        <LiveSessionModalTitle Icon={NoticeIcon} title={title} createdAt={createdAt} />
        <LiveSessionModalContent onView={saveNoticeRead}>
          <Text style={styles.text}>{content}</Text>
        </LiveSessionModalContent>
      </LiveSessionTopModal.Modal>
    </LiveSessionTopModal.Provider>
  );
}

const styles = StyleSheet.create({
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono0 },
});
