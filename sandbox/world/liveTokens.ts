import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

const key = randomBytes(32);

const signatureOf = (userId: string) => createHmac('sha256', key).update(userId).digest();

/** Lets one person into the chat and the video service; the server gives it out with a live session. */
export const issueLiveToken = (userId: string): string =>
  `${userId}.${signatureOf(userId).toString('base64url')}`;

export function isLiveTokenOf(token: string, userId: string): boolean {
  const [name, signature = ''] = token.split('.');
  const given = Buffer.from(signature, 'base64url');
  const expected = signatureOf(userId);
  return name === userId && given.length === expected.length && timingSafeEqual(given, expected);
}
