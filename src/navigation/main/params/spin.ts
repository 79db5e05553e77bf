import type { Vossel } from '@/domain/cards';
import type { Id } from './common';

export type SpinRoutes = {
  SpinScreen: { selectedVossel?: Vossel } | undefined;
  SpinSelectCardScreen: { spinId: Id };
  SpinOtherCardScreen: {
    isFirstEntry: boolean;
    /** The 16 positions of the round in grid order; null where the spin fails. */
    spinResultVosselList: (Vossel | null)[];
    /** The picked position. */
    selectedItem: number;
  };
  SpinSendErrorScreen: { vossel: Vossel };
};
