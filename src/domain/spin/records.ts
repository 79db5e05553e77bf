import type { Vossel } from '../cards';
import { mapWhole, withParts } from '../wholeRecords';
import { sameNames, type ValueOf } from '@/utils/constantRecord';

/** Names a round, as the server gave it. */
export type SpinId = string | number;

/** An artist's card spin, as it stands for the user. */
export interface SpinTicketStatus {
  availableTicketsCount: number;
  /** A round whose card has not been picked yet. Absent when there is none. */
  inProgressSpinId?: SpinId;
  nextReceiveAt?: string | null;
}

export interface SpinStatisticItem {
  /** A card class. */
  type: string;
  /** How many people have received one today. */
  count: number;
}

/** The chances of one season. */
export interface SpinRate {
  /** Where it stands in the list. */
  order: number;
  /** The season's. */
  title: string;
  /** A decimal number in percent for each card class. */
  rates: { type: string; rate: string }[];
}

/** What lay under the 16 cards of a round, row by row; null where the spin fails. */
export type SpinResult = (Vossel | null)[];

export const SpinProgressState = sameNames('UNAVAILABLE', 'AVAILABLE', 'IN_PROGRESS');
export type SpinProgressState = ValueOf<typeof SpinProgressState>;

export function getSpinProgressState(status: SpinTicketStatus): SpinProgressState {
  if (status.inProgressSpinId) return SpinProgressState.IN_PROGRESS;
  return status.availableTicketsCount > 0
    ? SpinProgressState.AVAILABLE
    : SpinProgressState.UNAVAILABLE;
}

export const spinRateAdapter = (rates: SpinRate[]): SpinRate[] =>
  mapWhole(rates, (season) => withParts(season, 'rates')).sort(
    (one, other) => one.order - other.order,
  );
