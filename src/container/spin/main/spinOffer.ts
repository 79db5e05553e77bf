interface Means {
  /** None until the server has told. */
  tickets: number | undefined;
  points: number;
  /** Of a spin without a ticket; 0 when there is none to buy. */
  price: number;
  isPointUIVisible: boolean;
}

interface Choice {
  hasCard: boolean;
  /** Missing when no season goes by the name that stands on the card. */
  season?: { title: string; spinable: boolean };
}

/** What the fan can pay with, and what the page offers them for it. */
export function spinOffer({ tickets, points, price, isPointUIVisible }: Means) {
  const isTooPoor = !tickets && points < price;
  const isPaid = !tickets && price > 0 && points >= price && isPointUIVisible;
  return {
    isTooPoor,
    /** How the next spin is paid for, if it can be. */
    payment: tickets ? 'free' : isPaid ? 'paid' : undefined,
    isWebShopOffered: tickets === 0 && isTooPoor && isPointUIVisible,
  } as const;
}

/** The line under the card. */
export function titleOf(isTooPoor: boolean, { hasCard, season }: Choice) {
  if (isTooPoor) return 'SPIN_MAIN_TITLE_DISABLED';
  if (!hasCard) return 'SPIN_MAIN_TITLE';
  return season?.spinable ? 'SPIN_MAIN_TITLE_SELECTED' : 'SPIN_MAIN_TITLE_SPIN_DISABLED_SEASON';
}
