import { setTimeout as wait } from 'node:timers/promises';
import type { ChatEvent, ChatMessage, ChatSender, ServiceUser } from '@/platform/chat';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import type { ApiRequest } from '../http/router';
import { LiveCrowd } from '../world/liveCrowd';
import { MODERATOR, type LiveChat } from '../world/liveChats';
import { hasJoined } from '../world/liveSessions';
import { requireLiveUser } from '../world/liveTokens';
import type { Person } from '../world/people';

const CHAT = '/services/chat';
const LONGEST_WAIT_MS = 10_000;
const BETWEEN_ANSWERS_MS = 200;
const LIKED_AFTER_MS = 5000;

/** What somebody at the sandbox does to all live chats that have been opened. */
interface ChatControl {
  /** A message, of a person (by e-mail address), "moderator", or anybody else by their name. */
  say?: string;
  as?: string;
  /** Of the invented fans: 0 to 1,000. Null leaves it to them again. */
  linesPerSecond?: number | null;
  /** Nobody writes or likes by themselves. */
  silent?: boolean;
  slowModeSeconds?: number;
  /** The artist likes the last message of this person. */
  like?: string;
  /** This person (by e-mail address) has to leave, and may not write, until then or without an end. */
  ban?: string;
  until?: string;
  /** The moderator takes away the last message with this text. */
  remove?: string;
}

/** The hosted chat service, and the people who write in it. */
const chat: Feature = ({ world, routes, url }) => {
  const chats = world.liveChats;
  const crowd = new LiveCrowd(world.people, chats);
  const pictures = new Map<string, string>();
  const answeredAt = new Map<string, number>();

  const personOf = (userId: string): Person => {
    const person = world.people.byId(Number(userId.replace('user_', '')));
    if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
    return person;
  };
  /** Who has joined the member's channel belongs to the chats of their broadcasts. */
  const belongsTo = (chat: LiveChat, userId: string) => hasJoined(personOf(userId), chat);
  const channelFor = (request: ApiRequest): { user: string; chat: LiveChat } => {
    const user = requireLiveUser(request);
    const found = chats.byId(String(request.body.id));
    if (!found) throw new ApiError(404, 'CHANNEL_NOT_FOUND');
    if (!belongsTo(found, user)) throw new ApiError(403, 'NOT_A_MEMBER');
    return { user, chat: found };
  };

  const senderOf = (person: Person): ChatSender => {
    const id = `user_${person.id}`;
    const image = pictures.get(id) ?? Object.values(person.profileImages)[0] ?? '';
    return { id, name: person.nickname, role: 'user', image };
  };
  const withAddress = (message: ChatMessage): ChatMessage => {
    const { user } = message;
    if (!user.image.startsWith('/')) return message;
    return { ...message, user: { ...user, image: url + user.image } };
  };

  routes.post(`${CHAT}/connect`, (request) => {
    const user = requireLiveUser(request);
    pictures.set(user, (request.body.user as ServiceUser).profileImage);
    world.hosted.record('chat', 'connect', { user });
  });
  routes.post(`${CHAT}/disconnect`, (request) => {
    const user = requireLiveUser(request);
    chats.all.forEach((chat) => chat.leave(user));
    world.hosted.record('chat', 'disconnect', { user });
  });

  routes.post(`${CHAT}/query-channels`, (request) => {
    requireLiveUser(request);
    const { cid, member } = request.body.filter as { cid: string; member: string };
    const [type, id = ''] = cid.split(':');
    const found = chats.byId(id);
    return { channels: found && belongsTo(found, member) ? [{ type, id }] : [] };
  });

  routes.post(`${CHAT}/watch`, (request) => {
    const { user, chat } = channelFor(request);
    const { type, id, presence } = request.body;
    world.hosted.record('chat', 'watch', { user, type, id, presence });
    chat.enter(user, presence === true);
    crowd.enter(chat);
    return {
      messages: chat.query({}).map(withAddress),
      firstUnreadId: chat.firstUnreadOf(user),
      waitMs: chat.waitOf(user),
      last: chat.lastEvent,
    };
  });

  routes.post(`${CHAT}/news`, async (request) => {
    const { user, chat } = channelFor(request);
    const since = Number(request.body.since);
    crowd.enter(chat);
    await chat.eventAfter(since, LONGEST_WAIT_MS);
    const reader = `${user} ${chat.id}`;
    const last = answeredAt.get(reader) ?? 0;
    await wait(Math.max(0, last + BETWEEN_ANSWERS_MS - Date.now()), undefined, { ref: false });
    answeredAt.set(reader, Date.now());
    const events = chat.eventsFor(user, since);
    return {
      events: events.map((event): ChatEvent =>
        event.message ? { ...event, message: withAddress(event.message) } : event,
      ),
      last: chat.lastEvent,
    };
  });

  routes.post(`${CHAT}/query`, (request) => {
    const { chat } = channelFor(request);
    return { messages: chat.query(request.body).map(withAddress) };
  });

  routes.post(`${CHAT}/mark-read`, (request) => {
    const { user, chat } = channelFor(request);
    world.hosted.record('chat', 'mark-read', { user, id: chat.id });
    chat.markRead(user);
  });

  const like = (chat: LiveChat, { id, text, user }: ChatMessage) =>
    chat.tell({ type: 'artist-like', text: JSON.stringify({ id, text }) }, user.id);

  routes.post(`${CHAT}/send`, (request) => {
    const { user, chat } = channelFor(request);
    const { id, text } = request.body.message as { id: string; text: string };
    world.hosted.record('chat', 'send', { user, text });
    if (world.people.liveBanOf(personOf(user))) throw new ApiError(403, 'BANNED');
    const isKnown = chat.find((message) => message.id === id);
    if (isKnown) return { isRefused: false, waitMs: chat.waitOf(user) };
    const waitMs = chat.waitOf(user);
    if (waitMs > 0) return { isRefused: true, waitMs };

    const isFirst = !chat.find((message) => message.user.id === user);
    const message = chat.say(senderOf(personOf(user)), text, { id });
    if (isFirst && !crowd.isSilent) setTimeout(() => like(chat, message), LIKED_AFTER_MS).unref();
    return { isRefused: false, waitMs: chat.beginWait(user) };
  });

  const anybody = (name: string): ChatSender => {
    if (name === 'moderator') return MODERATOR;
    const person = world.people.byEmail(name) ?? world.people.byNickname(name);
    return person ? senderOf(person) : { id: `user_${name}`, name, role: 'user', image: '' };
  };

  routes.post('/sandbox/chat', ({ body }) => {
    const { say, as = 'passer-by', linesPerSecond, silent, ...more } = body as ChatControl;
    if (silent !== undefined) crowd.isSilent = silent;
    if (linesPerSecond !== undefined) crowd.linesPerSecond = linesPerSecond ?? undefined;
    for (const chat of chats.live) {
      if (more.slowModeSeconds !== undefined) chat.slowModeSeconds = more.slowModeSeconds;
      if (say !== undefined) chat.say(anybody(as), say);
      const liked = more.like && anybody(more.like).id;
      const message = chat.find(({ user }) => user.id === liked);
      if (message) like(chat, message);
      const removed = chat.find(({ text }) => text === more.remove);
      if (removed) chat.remove(removed);
    }
    const banned = more.ban && world.people.byEmail(more.ban);
    if (banned) chats.ban(banned, more.until);
  });
};
export default chat;
