import type { ComponentProps } from 'react';
import { SendButton } from './SendButton';

type CooldownTimerProps = Omit<ComponentProps<typeof SendButton>, 'cooldown'> & {
  /** How long slow mode still keeps the fan from sending. */
  seconds: number;
};

/** Takes the send button's place while a wait of slow mode runs: a press tells how long it is. */
export const CooldownTimer = ({ seconds, ...button }: CooldownTimerProps) => (
  <SendButton {...button} cooldown={seconds} />
);
