import { sameNames, type ValueOf } from '@/utils/constantRecord';

/** An artist's card spin, as it stands for the user. */
export interface SpinTicketStatus {
  availableTicketsCount: number;
  /** A round whose card has not been picked yet. Absent when there is none. */
  inProgressSpinId?: string | number;
  nextReceiveAt?: string | null;
}

export const SpinProgressState = sameNames('UNAVAILABLE', 'AVAILABLE', 'IN_PROGRESS');
export type SpinProgressState = ValueOf<typeof SpinProgressState>;

export function getSpinProgressState(status: SpinTicketStatus): SpinProgressState {
  if (status.inProgressSpinId) return SpinProgressState.IN_PROGRESS;
  return status.availableTicketsCount > 0
    ? SpinProgressState.AVAILABLE
    : SpinProgressState.UNAVAILABLE;
}
