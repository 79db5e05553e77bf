import { tavioHttpClient } from '@/core/api';
import type { ExternalAccountPlatform } from './platforms';

const INTEGRATION = '/bff/v3/integration';

export interface ConnectedAccount {
  success: boolean;
  connected: boolean;
  me?: { displayName: string };
}

export interface ConnectStart {
  success: boolean;
  /** The platform's page that asks the fan. */
  redirectUrl: string;
}

/** What the platform gives the fan to take back to the app. */
export interface ConnectCallback {
  code: string;
  state: string;
}

/** Refusals come with status 200, and say why by their code. */
export interface IntegrationOutcome {
  success: boolean;
  code?: string;
}

const get = <Body>(path: string) =>
  tavioHttpClient<Body>({ method: 'GET', url: `${INTEGRATION}/${path}` });

const post = (path: string, data: object) =>
  tavioHttpClient<IntegrationOutcome>({
    method: 'POST',
    url: `${INTEGRATION}/${path}`,
    data,
    headers: { 'Content-Type': 'application/json' },
  });

/** The server's operations on accounts that fans have elsewhere. */
export const getIntegration = () => ({
  integrationControllerIsConnected: (platform: ExternalAccountPlatform) =>
    get<ConnectedAccount>(`${platform}/connected`),
  integrationControllerTwitterStart: () => get<ConnectStart>('twitter/connect'),
  integrationControllerTwitterCallback: (body: ConnectCallback) => post('twitter/callback', body),
  integrationControllerTwitterVerifyPost: (body: { url: string; artistId: string }) =>
    post('twitter/verify-post', body),
  integrationControllerTwitterMe: () => get('twitter/me'),
  integrationControllerSpotifyStart: () => get<ConnectStart>('spotify/connect'),
  integrationControllerSpotifyCallback: (body: ConnectCallback) => post('spotify/callback', body),
  integrationControllerSpotifyMe: () => get('spotify/me'),
  integrationControllerSpotifyCurrentlyPlaying: () => get('spotify/me/currently-playing'),
});
