import { randomUUID } from 'node:crypto';
import type { ChatEvent, ChatMessage, ChatSender, MessageRange } from '@/platform/chat';
import type { Clock } from './clock';
import { chatIdOf } from './liveCalls';
import type { LiveSession, LiveSessions } from './liveSessions';
import type { Person } from './people';

/** Whoever was away for longer finds a gap. The app shows half as many. */
const KEPT_EVENTS = 1000;
const KEPT_MESSAGES = 5000;
const FIRST_MESSAGES = 100;

export const MODERATOR: ChatSender = {
  id: 'moderator',
  name: 'Tavio',
  role: 'tavio_moderator',
  image: '',
};

interface Told {
  event: ChatEvent;
  /** The one person who hears of it; everybody without. */
  to?: string;
}

/** Ids of people are those of the chat service: "user_1001". */
export class LiveChat {
  slowModeSeconds = 0;
  /** When somebody last asked for news, in real time. */
  lastAskedAt = 0;
  private readonly messages: ChatMessage[] = [];
  /** Who is there, and whether they hear of others who come and go. */
  private readonly present = new Map<string, boolean>();
  private readonly lastRead = new Map<string, string>();
  private readonly waits = new Map<string, number>();
  private readonly told: Told[] = [];
  private forgotten = 0;
  private readonly waiting = new Set<() => void>();

  constructor(
    readonly id: string,
    /** Whose broadcast it belongs to. */
    readonly memberId: number,
    private readonly clock: Clock,
  ) {}

  enter(userId: string, hearsOfOthers: boolean): void {
    this.present.set(userId, hearsOfOthers);
    this.tellPresence(userId, true);
  }
  leave(userId: string): void {
    if (this.present.delete(userId)) this.tellPresence(userId, false);
  }
  private tellPresence(id: string, online: boolean): void {
    for (const [other, hearsOfOthers] of this.present) {
      if (!hearsOfOthers || other === id) continue;
      this.tell({ type: 'user.presence.changed', user: { id, online } }, other);
    }
  }

  say(
    user: ChatSender,
    text: string,
    { id = randomUUID() as string, createdAt = this.clock.iso() } = {},
  ): ChatMessage {
    const message = { id, text, user, createdAt };
    this.messages.push(message);
    if (this.messages.length > 2 * KEPT_MESSAGES) this.messages.splice(0, KEPT_MESSAGES);
    this.tell({ type: 'message.new', message });
    return message;
  }

  /** As slow mode has it: how long the person has to wait, which is 0 when they may write. */
  waitOf(userId: string): number {
    if (this.slowModeSeconds === 0) return 0;
    return Math.max(0, (this.waits.get(userId) ?? 0) - this.clock.now());
  }
  beginWait(userId: string): number {
    this.waits.set(userId, this.clock.now() + this.slowModeSeconds * 1000);
    return this.waitOf(userId);
  }

  find(matches: (message: ChatMessage) => boolean): ChatMessage | undefined {
    return this.messages.findLast(matches);
  }

  remove(message: ChatMessage): void {
    this.messages.splice(this.messages.indexOf(message), 1);
    this.tell({ type: 'message.deleted', message });
  }

  query({ before, after, from, limit = FIRST_MESSAGES }: MessageRange): ChatMessage[] {
    const placeOf = (id: string) => this.messages.findIndex((message) => message.id === id);
    if (from) return this.messages.slice(placeOf(from)).slice(0, limit);
    if (after) return this.messages.slice(placeOf(after) + 1).slice(0, limit);
    return this.messages.slice(0, before ? placeOf(before) : undefined).slice(-limit);
  }

  firstUnreadOf(userId: string): string | undefined {
    const read = this.lastRead.get(userId);
    return this.messages[this.messages.findIndex(({ id }) => id === read) + 1]?.id;
  }
  markRead(userId: string, message = this.messages.at(-1)): void {
    if (message) this.lastRead.set(userId, message.id);
  }

  tell(event: ChatEvent, to?: string): void {
    this.told.push({ event, to });
    if (this.told.length > 2 * KEPT_EVENTS) {
      this.told.splice(0, KEPT_EVENTS);
      this.forgotten += KEPT_EVENTS;
    }
    this.waiting.forEach((wake) => wake());
  }

  get lastEvent(): number {
    return this.forgotten + this.told.length;
  }

  eventsFor(userId: string, since: number): ChatEvent[] {
    return this.told
      .slice(Math.max(0, since - this.forgotten))
      .filter(({ to }) => !to || to === userId)
      .map(({ event }) => event);
  }

  /** Waits for an event after `since`, or for the time to run out. */
  async eventAfter(since: number, limitMs: number): Promise<void> {
    if (this.lastEvent > since) return;
    await new Promise<void>((resolve) => {
      const wake = () => {
        clearTimeout(timer);
        this.waiting.delete(wake);
        resolve();
      };
      const timer = setTimeout(wake, limitMs).unref();
      this.waiting.add(wake);
    });
  }
}

/** The chats of all broadcasts, by the channel's id. One begins when somebody first asks for it. */
export class LiveChats {
  private readonly chats = new Map<string, LiveChat>();

  constructor(
    private readonly sessions: LiveSessions,
    private readonly clock: Clock,
  ) {}

  open(id: string, memberId: number): LiveChat {
    const chat = new LiveChat(id, memberId, this.clock);
    this.chats.set(id, chat);
    return chat;
  }

  byId(id: string): LiveChat | undefined {
    const session = this.sessionOf(id);
    return this.chats.get(id) ?? (session && this.open(id, session.memberId));
  }

  /** Those in which people write now. */
  get live(): LiveChat[] {
    return [...this.chats.values()].filter((chat) => this.isLive(chat));
  }
  get all(): LiveChat[] {
    return [...this.chats.values()];
  }

  isLive({ id }: LiveChat): boolean {
    const session = this.sessionOf(id);
    return session !== undefined && this.sessions.isOnAir(session);
  }

  /** Without an end it holds for good. Everybody who watches a broadcast hears of it. */
  ban(person: Person, expiresAt?: string): void {
    person.liveBan = { expiresAt };
    const event = { type: 'user.banned', user: { id: `user_${person.id}` }, expiration: expiresAt };
    this.live.forEach((chat) => chat.tell(event));
  }

  private sessionOf(chatId: string): LiveSession | undefined {
    return this.sessions.all.find((session) => chatIdOf(session) === chatId);
  }
}
