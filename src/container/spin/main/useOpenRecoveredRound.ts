/*
 * Runs once when the page mounts: it recovers earlier rounds, and if that yields a new pick, asks
 * the server for the round in progress and opens its card selection.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { SpinTicketStatus } from '@/domain/spin';
import type { MainStackParamList } from '@/navigation/main/params';
import { runningRound } from '../round/runningRound';
import { useRecoverSpinRounds } from '../round/useRecoverSpinRounds';

/** Leads a fan whose earlier round was cut short to the card that they may still pick. */
export function useOpenRecoveredRound(
  refetchSpinStatus: () => Promise<{ data?: SpinTicketStatus }>,
): void {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const ifStillHere = useIfStillHere();
  const { recoverSpinRounds, takeNewPick } = useRecoverSpinRounds();

  const recover = useEffectEvent(async () => {
    await recoverSpinRounds();
    // Without a new pick the status isn't fetched again and the fan stays on this page.
    if (!takeNewPick()) return;
    const spinId = (await refetchSpinStatus()).data?.inProgressSpinId;
    // Checked after the waits, so that a round begun in the meantime is seen and not navigated
    // over.
    if (!spinId || runningRound.isThere()) return;
    ifStillHere(() => navigation.navigate('SpinSelectCardScreen', { spinId }));
  });
  useEffect(() => void recover(), []);
}
