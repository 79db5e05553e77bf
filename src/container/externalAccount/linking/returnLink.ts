import type { ConnectCallback } from '../getIntegration';

/** What marks the link by which X's page hands its answer to the app. The rest is the server's choice. */
export const TWITTER_CALLBACK_URL = 'twitter-auth-callback';

/** A parameter as it stands in an address, without decoding. */
const parameterOf = (url: string, name: 'code' | 'state') =>
  new RegExp(`[?&#]${name}=([^&#]+)`).exec(url)?.[1];

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Nothing, if the link brings no permission: the fan may have refused it. */
export function readReturnLink(link: string): ConnectCallback | undefined {
  const code = parameterOf(link, 'code');
  const state = parameterOf(link, 'state');
  return code && state ? { code, state } : undefined;
}

/** The state by which X's page was opened, readable; empty when its address names none. */
export const stateIn = (redirectUrl: string) => decoded(parameterOf(redirectUrl, 'state') ?? '');

/** Whether an answer's state is the one that was sent along. Addresses may write it in two ways. */
export const isSameState = (sent: string, returned: string) =>
  sent === '' || sent === decoded(returned);
