/*
 * Fills one finished broadcast's chat with a fixed run of messages, so that there is a long
 * history to scroll through and a place where the fan stopped reading. The lines come from the
 * endless chat of the registered fans; some are replaced by the moderator's reminders or put in
 * the fan's own name.
 */
import type { Clock } from '../../clock';
import { LiveChats, MODERATOR } from '../../liveChats';
import type { LiveSessions } from '../../liveSessions';
import type { People } from '../../people';
import { chatter, registeredFans } from './crowd';
import { moderatorLines } from './lines';

/** The chat of a broadcast of Ilvane's that is over, of which the fan has read some. */
export const RECORDED_CHAT = 'live-601';
const ILVANE = { id: 11, name: 'Ilvane' };

const MESSAGES = 2000;
/**
 * Leaves the last 1,300 messages unread.
 */
const READ = 700;
const SECONDS_BETWEEN = 1.4;
const MINUTE = 60_000;

export function keepFirstChats(people: People, sessions: LiveSessions, clock: Clock): LiveChats {
  const chats = new LiveChats(sessions, clock);
  const chat = chats.open(RECORDED_CHAT, ILVANE.id);
  const fan = people.byEmail('fan@tavio.test')!;
  const reader = `user_${fan.id}`;
  const own = { id: reader, name: fan.nickname, role: 'user', image: fan.profileImages.vellora! };
  const lines = chatter(registeredFans(people), ILVANE.name);

  for (let count = 1; count <= MESSAGES; count++) {
    // Starts 26 hours ago and moves forward 1.4 seconds per message, so the 2,000 messages last 46
    // minutes and 40 seconds.
    const createdAt = clock.iso(-26 * 60 * MINUTE + count * SECONDS_BETWEEN * 1000);
    // Taken on every turn, even when a reminder stands in its place, so that line is then dropped.
    const said = lines.next().value;
    const isReminder = count % 250 === 0;
    // Message 97 is the fan's, 250 a reminder. The two would first meet at 24,250, far beyond the
    // end.
    const user = isReminder ? MODERATOR : count % 97 === 0 ? own : said.user;
    const text = isReminder ? moderatorLines[(count / 250) % moderatorLines.length]! : said.text;
    const message = chat.say(user, text, { createdAt });
    // Must happen inside the loop, while the message just added is at hand.
    if (count === READ) chat.markRead(reader, message);
  }
  return chats;
}
