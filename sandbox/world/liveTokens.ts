import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { ApiError } from '../http/errors';
import type { ApiRequest } from '../http/router';

const key = randomBytes(32);

const signatureOf = (text: string) => createHmac('sha256', key).update(text).digest();

/**
 * Lets one person into the chat and the video service; the server gives it out with a live session, a new one
 * each time.
 */
export function issueLiveToken(userId: string): string {
  const claim = `${userId}.${randomBytes(6).toString('base64url')}`;
  return `${claim}.${signatureOf(claim).toString('base64url')}`;
}

function isLiveTokenOf(token: string, userId: string): boolean {
  const [name, nonce, signature = ''] = token.split('.');
  const given = Buffer.from(signature, 'base64url');
  const expected = signatureOf(`${name}.${nonce}`);
  return name === userId && given.length === expected.length && timingSafeEqual(given, expected);
}

/** Who asks the chat or the video service. A token is refused with the name of somebody else. */
export function requireLiveUser({ bearer, body }: Pick<ApiRequest, 'bearer' | 'body'>): string {
  const { user } = body as { user?: { id: string } };
  const userId = user?.id ?? bearer.split('.')[0]!;
  if (!isLiveTokenOf(bearer, userId)) throw new ApiError(401, 'INVALID_TOKEN');
  return userId;
}
