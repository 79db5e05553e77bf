// How far a card has turned, in half turns: 0 is the front, 1 and -1 are the back.

/** Why a card turns: it was tapped, or dragged. */
export type TurnReason = 'click' | 'turn';

/** A finger that moves less than this in both directions taps. */
export const TAP_REACH = 5;
/** Points a second. A finger that lets go faster than this turns the card on. */
const FLICK = 100;
const FLICK_REACH = 0.3;

/** The same place within one turn: above -1, up to 1. */
export function withinOneTurn(turned: number): number {
  'worklet';
  const rest = ((turned % 2) + 2) % 2;
  return rest > 1 ? rest - 2 : rest;
}

export function isFrontUp(turned: number): boolean {
  'worklet';
  return Math.abs(withinOneTurn(turned)) < 0.5;
}

/** Where a tap turns the card: from the front backwards, from the back on to the front. */
export function afterTap(turned: number): number {
  'worklet';
  return Math.round(turned) + (Math.abs(turned) > 0.5 ? 1 : -1);
}

/** The face at which a card comes to rest that is let go at this speed, in points a second. */
export function afterDrag(turned: number, speed: number): number {
  'worklet';
  const flick = Math.abs(speed) > FLICK ? Math.sign(speed) * FLICK_REACH : 0;
  return Math.round(turned + flick);
}
