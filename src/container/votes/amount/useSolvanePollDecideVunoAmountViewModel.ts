/*
 * Keeps the typed amount, compares it with the balance and guards the vote against a poll that has
 * closed. The closing time is checked on opening, at each change of the amount, on sending and
 * again on confirming. When it has passed, the fan is taken to the closed page instead.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { isPastOrNow } from '@/utils/time';
import { useGetVuno } from '@/wallet';
import { useCastVote } from './useCastVote';

export function useSolvanePollDecideVunoAmountViewModel({
  navigation,
  route,
}: MainScreenProps<'SolvanePollDecideVunoAmount'>) {
  const { endDate, solvaneId } = route.params.pollInfo;
  const { vunoAmount: holdingVunoAmount = 0, isVunoAmountFirstFetchingOrError } = useGetVuno();
  // Undefined stands for an empty field.
  const [amountOfVunoToSpend, setAmountOfVunoToSpend] = useState<number>();
  const vote = useCastVote(route.params);

  const log = (event: string, properties?: object) =>
    logEvent(event, { solvane_id: solvaneId, ...properties });

  /** Says so when the poll has closed. */
  const isClosed = () => {
    if (!isPastOrNow(endDate)) return false;
    Keyboard.dismiss();
    navigation.navigate('VoteClosed');
    return true;
  };

  const onOpen = useEffectEvent(() => log(ANALYTICS_EVENT_KEY.VIEW_SOLVANE_USE_VUNO));
  useEffect(() => onOpen(), []);
  // An effect event, so that the check reruns for a new amount and not for a new end date or
  // navigation object.
  const onAmountChange = useEffectEvent(isClosed);
  useEffect(() => void onAmountChange(), [amountOfVunoToSpend]);

  // With 1200 held, 1201 is too much, 1 to 1200 can be sent, and an empty field counts as 0: not
  // too much, but not sendable.
  const amount = amountOfVunoToSpend ?? 0;
  return {
    holdingVunoAmount,
    isHoldingUnknown: isVunoAmountFirstFetchingOrError,
    amountOfVunoToSpend,
    isTooMuch: amount > holdingVunoAmount,
    isSendable: amount >= 1 && amount <= holdingVunoAmount,
    vote: {
      ...vote,
      /** The poll may have closed while the fan thought about it. */
      confirm: (isLastTime: boolean) => (isClosed() ? vote.cancel() : vote.confirm(isLastTime)),
    },
    /** Keeps the whole number that the text begins with. */
    onTextChange: (text: string) => {
      // '12.5' gives 12 and '007' gives 7. An empty text gives NaN, which fails the comparison and
      // clears the amount, as '0' does.
      const typed = parseInt(text, 10);
      setAmountOfVunoToSpend(typed > 0 ? typed : undefined);
    },
    onPressUseAllButton: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_USE_VUNO_ALL, { amount: holdingVunoAmount });
      setAmountOfVunoToSpend(holdingVunoAmount);
    },
    // The press is logged before the check, so it counts even when the poll has closed.
    onSendButton: () => {
      Keyboard.dismiss();
      log(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_USE_VUNO_CTA, { amount });
      if (!isClosed()) vote.begin(amount);
    },
  };
}
