import type { Vossel } from '@/domain/cards';
import type { SpinId, SpinResult } from '@/domain/spin';

export type SpinRoutes = {
  SpinScreen: { selectedVossel?: Vossel } | undefined;
  SpinSelectCardScreen: { spinId: SpinId };
  SpinOtherCardScreen: {
    isFirstEntry: boolean;
    spinResultVosselList: SpinResult;
    /** The picked position. */
    selectedItem: number;
  };
  SpinSendErrorScreen: { vossel: Vossel };
};
