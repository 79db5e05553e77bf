/*
 * Decides when a code from the camera is read, has it examined, and turns the finding into a
 * question, a navigation, a state of the frame or a toast. One code is dealt with at a time, and
 * scanning resumes two seconds after its finding. The code memory hears of every report, so that a
 * card left before the camera isn't read over and over; it is emptied where the same code has to
 * count again at once. Claims run through useClaimCard, and reading stops while one is under way
 * or its outcome is on screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCameraPermission } from '@/core/permissions';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { shell } from '@/platform/shell';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { wait } from '@/utils/wait';
import { createCodeMemory } from './codeMemory';
import { QrScanState } from './scanState';
import { useClaimCard } from './useClaimCard';
import { useExamineCode, type Finding } from './useExamineCode';

const { QRSCAN_STATE_SCANNING, QRSCAN_STATE_SCANNED } = QrScanState;

/** For so long after an answer the frame keeps its colour, and nothing is read. */
const BACK_TO_SCANNING_MS = 2000;

/** What the dialog is about: a card to claim, or one of which the code has been scanned before. */
type Question = Pick<Extract<Finding, { kind: 'card' }>, 'serial' | 'isClaimed'>;

/**
 * A question hides the scan state for as long as it is open, even after the wait in deal has set
 * that state back to scanning.
 */
const stateOf = ({ isClaimed }: Question) =>
  isClaimed ? QrScanState.QRSCAN_STATE_ALREADY_VOSSEL : QrScanState.QRSCAN_STATE_SCAN_SUCCESS;

export function useMintMainViewModel({ navigation, route }: MainScreenProps<'MintMain'>) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const { cameraPermissionStatus } = useCameraPermission();
  const isInFront = useIsInFront();
  const ifStillHere = useIfStillHere();
  const examine = useExamineCode();
  const claiming = useClaimCard();
  // Passed as an initialiser, so that one memory lasts through all renders of the screen.
  const [codes] = useState(createCodeMemory);
  const [state, setState] = useState<QrScanState>(QRSCAN_STATE_SCANNING);
  const [question, setQuestion] = useState<Question>();

  const begin = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_QRSCAN, { from: route.params.from.toLowerCase() }),
  );
  useEffect(() => begin(), []);

  // The camera rests behind other pages and other apps.
  useEffect(() => {
    // Gives each remembered code the present time. Otherwise a card that lay there through a pause
    // of 2000 ms or more would pass for a new one.
    if (isInFront) codes.countAnew();
  }, [isInFront, codes]);
  // What onAppState returns becomes the cleanup of the effect.
  useEffect(() => shell.onAppState((next) => next === 'active' && codes.countAnew()), [codes]);

  const show = (finding: Finding) => {
    switch (finding.kind) {
      case 'card':
        return setQuestion(finding);
      case 'own card':
        return claiming.showInCollection(finding.serial);
      case 'album':
        return navigation.navigate('MelodexDownloadScreen', finding.params);
      case 'refused':
        return setState(finding.state);
      case 'unanswered':
        // The code may still be in sight, and has to be readable again without being taken away
        // first.
        codes.forgetAll();
        showToast({ type: ToastStatus.INFO, message: t(finding.textKey) });
    }
  };

  /** Runs until the next code may be read. */
  const [, deal] = useOneAtATime(async (text: string) => {
    // Comes before the first await, so that reports arriving during the examination already find
    // the code known and renew its time.
    codes.remember(text);
    setState(QRSCAN_STATE_SCANNED);
    const finding = await examine(text);
    let isShown = false;
    ifStillHere(() => {
      isShown = true;
      show(finding);
    });
    // The fan left before the finding could be shown, so the code must count again when they are
    // back.
    if (!isShown) codes.forgetAll();
    await wait(BACK_TO_SCANNING_MS);
    setState(QRSCAN_STATE_SCANNING);
  });

  const isReading =
    state === QRSCAN_STATE_SCANNING &&
    !question &&
    !claiming.isClaiming &&
    !claiming.hasFailed &&
    !claiming.claimedCard;

  return {
    state: question ? stateOf(question) : state,
    question,
    closeQuestion: () => setQuestion(undefined),
    cameraPermissionStatus,
    isCameraRunning: isInFront && cameraPermissionStatus === 'granted',
    onBarCodeRead: (text: string) => {
      // isNew has to stand first, since it must hear of reports even while nothing is read. Behind
      // isReading it would miss a card held there during a dialog, and take it for new after 2000
      // ms.
      if (codes.isNew(text) && isReading) void deal(text);
    },
    ...claiming,
    mintVossel: () => {
      setQuestion(undefined);
      // Still the question of this render: clearing the state above doesn't change the constant.
      if (question) void claiming.claim(question.serial);
    },
    onRetry: () => {
      // The card whose claim failed is often still in sight; without this it would have to leave
      // for two seconds before the next try.
      codes.forgetAll();
      claiming.closeFailure();
    },
  };
}
