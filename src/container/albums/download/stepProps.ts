/*
 * The types that the steps of an album's registration share: the data they are given, and
 * callbacks to log events and change the step.
 */
import type { DownloadStep } from '@/constants/enumerations';
import type { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import type { MelodexInfo } from '@/domain/albums';

export type LogMelodexEvent = (event: keyof typeof ANALYTICS_EVENT_KEY) => void;

/** What each step of a registration is given. */
export interface StepProps {
  melodex: MelodexInfo;
  logMelodexEvent: LogMelodexEvent;
}

export type SetStep = (step: DownloadStep) => void;
