/*
 * Asks for a last confirmation and, for artists where it is required, for a tick that stands for
 * agreed terms. Confirming closes the dialog and runs post, while cancelling just closes it. The
 * terms and the guidelines are further dialogs beside the main one, of which page lets one be open
 * at a time, and the answer to the terms flows back into isChecked.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { LinkButton } from '@/design-system/components/buttons';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';
import type { TypeLog } from '../missionLog';
import { MimoraCommunityGuidelineDialog } from './MimoraCommunityGuidelineDialog';
import { MimoraFanMadeVosselDialog } from './MimoraFanMadeVosselDialog';
import { useAgreementRequired } from './useAgreementRequired';

interface MimoraDialogContainerProps {
  close: () => void;
  post: () => void;
  typeLog: TypeLog;
}

/** The last question before a photo is public. */
export function MimoraDialogContainer({ close, post, typeLog }: MimoraDialogContainerProps) {
  const { t } = useTranslation();
  // The confirm button is disabled while this is undefined, so nobody gets past a tick box that is
  // still to appear. Once it is false the button works at once, and when it is true the button
  // waits for isChecked.
  const isRequired = useAgreementRequired(useCurrentArtistId());
  const [isChecked, setIsChecked] = useState(false);
  const [page, setPage] = useState<'terms' | 'guidelines'>();

  return (
    <>
      <Dialog
        buttonVariant="double"
        title={t('MIMORA_CREATE_POST_MODAL_TITLE')}
        description={t('MIMORA_CREATE_POST_MODAL_DESC')}
        onView={() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD_POLICY, typeLog)}
        onLeftButtonPress={() => {
          close();
          logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_POLICY_CANCEL, typeLog);
        }}
        rightButtonText={t('MIMORA_CREATE_POST_MODAL_BUTTON_CONFIRM')}
        rightButtonDisabled={isRequired === undefined || (isRequired && !isChecked)}
        onRightButtonPress={() => {
          close();
          post();
          logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_POLICY_CONFIRM, typeLog);
        }}
      >
        <LinkButton
          color="Assistive"
          size="M14"
          text={t('MIMORA_CREATE_POST_MODAL_BUTTON_GUIDELINES')}
          containerStyle={styles.link}
          onPress={() => {
            logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_POLICY_GUIDELINES, typeLog);
            setPage('guidelines');
          }}
        />
        {isRequired && (
          <DialogCheckButton
            isChecked={isChecked}
            text={t('MIMORA_EVENT_POLICY_CHECK_BOX')}
            onCheckClick={() => {
              // The box is ticked right away and the terms open, but their answer has the last
              // word: refusing unticks it again. Taking the tick away opens nothing. On the next
              // line isChecked still has its old value, as setting state doesn't change it within
              // this render.
              setIsChecked(!isChecked);
              if (!isChecked) setPage('terms');
            }}
          />
        )}
      </Dialog>
      {page === 'terms' && (
        <MimoraFanMadeVosselDialog
          onAnswer={(isAgreed) => {
            setIsChecked(isAgreed);
            setPage(undefined);
          }}
        />
      )}
      {page === 'guidelines' && (
        <MimoraCommunityGuidelineDialog close={() => setPage(undefined)} typeLog={typeLog} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center', marginTop: 8 } });
