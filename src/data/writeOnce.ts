import { isOutage } from '@/core/api';
import { onSignOut } from '@/core/session';

interface Writing<Message, Written> {
  isSame: (one: Message, other: Message) => boolean;
  /** What has become of a message, if the server has it. */
  find: (message: Message) => Promise<Written | undefined>;
  send: (message: Message) => Promise<Written>;
}

/**
 * Sends a message as often as it takes, and has it written once: where only the answer got lost, it is
 * found instead of sent again.
 */
export function writeOnce<Message, Written>({ isSame, find, send }: Writing<Message, Written>) {
  let unanswered: Message | undefined;
  onSignOut(() => (unanswered = undefined));

  return async (written: Message): Promise<Written> => {
    const last = unanswered && isSame(unanswered, written) ? unanswered : undefined;
    const lost = last && (await find(last));
    unanswered = undefined;
    if (lost) return lost;

    const message = last ?? written;
    try {
      return await send(message);
    } catch (failure) {
      if (!isOutage(failure)) throw failure;
      const found = await find(message).catch(() => undefined);
      if (found) return found;
      unanswered = message;
      throw failure;
    }
  };
}
