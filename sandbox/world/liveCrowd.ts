import { MODERATOR, type LiveChat, type LiveChats } from './liveChats';
import { memberOf } from './liveSessions';
import type { People } from './people';
import { chatter, everybody } from './seed/liveChat/crowd';
import { moderatorLines } from './seed/liveChat/lines';

const TICK_MS = 100;
/** Longer than the app takes between two requests for news. */
const NOBODY_THERE_MS = 15_000;
const BEFORE_ANYBODY_CAME = 120;
const REMINDER_EVERY = 90;

interface Talk {
  next: () => void;
  timer?: NodeJS.Timeout;
}

/** The invented fans, who write in each live chat for as long as somebody reads it. */
export class LiveCrowd {
  isSilent = false;
  /** Two to five when it isn't set. */
  linesPerSecond: number | undefined;
  private readonly talks = new Map<LiveChat, Talk>();

  constructor(
    private readonly people: People,
    private readonly chats: LiveChats,
  ) {}

  /** Somebody reads the chat. */
  enter(chat: LiveChat): void {
    chat.lastAskedAt = Date.now();
    if (this.isSilent || !this.chats.isLive(chat)) return;
    const talk = this.talks.get(chat) ?? this.begin(chat);
    if (talk.timer) return;
    let due = 0;
    talk.timer = setInterval(() => {
      if (!this.chats.isLive(chat) || Date.now() - chat.lastAskedAt > NOBODY_THERE_MS) {
        clearInterval(talk.timer);
        talk.timer = undefined;
      } else if (!this.isSilent) {
        due += (this.linesPerSecond ?? 7 * Math.random()) * (TICK_MS / 1000);
        for (; due >= 1; due--) talk.next();
      }
    }, TICK_MS).unref();
  }

  private begin(chat: LiveChat): Talk {
    const lines = chatter(everybody(this.people), memberOf(chat).member.name);
    let count = 0;
    const next = () => {
      count++;
      if (count % REMINDER_EVERY === 0) {
        chat.say(MODERATOR, moderatorLines[(count / REMINDER_EVERY) % moderatorLines.length]!);
      }
      const { user, text } = lines.next().value;
      chat.say(user, text);
    };
    for (let line = 0; line < BEFORE_ANYBODY_CAME; line++) next();
    const talk = { next };
    this.talks.set(chat, talk);
    return talk;
  }
}
