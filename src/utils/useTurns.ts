import { useEffect, useState } from 'react';

const TURN_MS = 1000;

/** Which of so many things has its turn to be shown: another one each second, over and over. */
export function useTurns(count: number): number {
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    if (count < 2) return;
    const timer = setInterval(() => setTurn((shown) => (shown + 1) % count), TURN_MS);
    return () => clearInterval(timer);
  }, [count]);
  return turn;
}
