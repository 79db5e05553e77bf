import { describe, expect, it } from 'vitest';
import { getRoomPostsResToRoomFeed } from './RoomFeed';
import type { RoomPostItemRecord } from './records';

const author = { nickname: 'Ilvane', profileImage: 'ilvane.webp' };
const fan = { nickname: 'mosslamp', profileImage: 'fan.webp', userId: 7 };
const createdAt = '2026-12-01T00:00:00.000Z';
const reply = (id: number) => ({ id, author, createdAt, content: `reply ${id}` });
const comment = (id: number, replies?: ReturnType<typeof reply>[]) => ({
  id,
  author: fan,
  createdAt,
  content: `comment ${id}`,
  isConnected: true,
  isArtist: false,
  replies,
});

const shown = (record: Partial<RoomPostItemRecord>) => {
  const post = { id: 1, kind: 'post' as const, author, createdAt, content: 'Hi', ...record };
  return getRoomPostsResToRoomFeed({ posts: [post] })[0];
};

describe('what a room shows', () => {
  it('has one comment of a post, with one reply', () => {
    expect(shown({ comments: [comment(1, [reply(2), reply(3)]), comment(4)] })).toMatchObject({
      comments: [{ id: 1, text: 'comment 1', nickname: 'mosslamp', replies: [{ id: 2 }] }],
    });
    expect(shown({ comments: [comment(1, [])] })).not.toHaveProperty('comments.0.replies');
    expect(shown({})).toMatchObject({ comments: [] });
  });

  it.each([
    ['3:4', 0.75],
    ['4:3', 4 / 3],
    [undefined, 1],
    ['9:16', 1],
  ])('gives pictures of %s the shape %d', (mediaAspectRatio, shape) => {
    expect(shown({ mediaAspectRatio })).toMatchObject({ mediaAspectRatio: shape });
  });

  it('takes everything but a replay for a post', () => {
    const videoItem = {
      id: 301,
      thumbnailUrl: 'still.webp',
      duration: 75,
      accessType: 'connected' as const,
      channel: { id: 11, name: 'Ilvane' },
    };
    expect(shown({ kind: 'live-clip', videoItem })).toEqual({
      id: 1,
      type: 'live-clip',
      artist: { name: 'Ilvane', profileImageUrl: 'ilvane.webp' },
      createdAt,
      textContent: 'Hi',
      videoItem,
    });
    expect(shown({ kind: 'poll' as never })).toMatchObject({ type: 'post' });
  });
});
