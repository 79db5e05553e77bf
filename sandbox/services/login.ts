import { setTimeout as wait } from 'node:timers/promises';
import type { LoginRecord } from '@/platform/login/contract';
import { answerRpc } from '../chain/rpc';
import { walletMethods } from '../chain/wallet';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply, type ApiRequest } from '../http/router';
import { outsideLoginPage } from '../pages/outsideLogin';
import { settingsFor } from '../settings';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const WAIT_MS = 25_000;

/** A login through the outside wallet provider, while its page waits for the person. */
interface OutsideLogin {
  /** Null when the person turned back. */
  answer: Promise<LoginRecord | null>;
  settle(answer: LoginRecord | null): void;
}

function openOutsideLogin(): OutsideLogin {
  let settle: OutsideLogin['settle'] = () => {};
  const answer = new Promise<LoginRecord | null>((resolve) => (settle = resolve));
  return { answer, settle };
}

/** The login and embedded-wallet service. Codes go to the sandbox's mail and to the terminal. */
const login: Feature = ({ world, routes, url, say }) => {
  const { logins } = world;
  const app = settingsFor(url, world)?.public ?? {};
  const outside = new Map<string, OutsideLogin>();

  const outsideLogin = (request: unknown) => {
    const id = String(request);
    const known = outside.get(id) ?? openOutsideLogin();
    outside.set(id, known);
    return known;
  };
  const requireApp = ({ appId, clientId }: ApiRequest['body']) => {
    if (appId !== app.PRIVY_APP_ID || clientId !== app.PRIVY_CLIENT_ID) {
      throw new ApiError(400, 'UNKNOWN_APP');
    }
  };
  const requireEmail = (email: unknown): string => {
    if (typeof email === 'string' && EMAIL.test(email)) return email;
    throw new ApiError(400, 'INVALID_EMAIL');
  };
  const requireIdentity = ({ bearer }: ApiRequest) => {
    const identity = logins.bySession(bearer);
    if (!identity) throw new ApiError(401, 'SESSION_OVER');
    return identity;
  };

  routes.post('/services/login/send-code', ({ body }) => {
    requireApp(body);
    const email = requireEmail(body.email);
    say(`Login code for ${email}: ${logins.sendCode(email)}`);
  });
  routes.get('/sandbox/mail', ({ query }) => {
    const to = query.get('to')?.toLowerCase();
    return logins.mail.filter((mail) => !to || mail.to.toLowerCase() === to);
  });
  routes.post('/services/login/login-with-code', ({ body }): LoginRecord => {
    requireApp(body);
    const email = requireEmail(body.email);
    if (!logins.takeCode(email, String(body.code))) throw new ApiError(400, 'INVALID_CODE');
    return logins.signIn(email);
  });

  routes.get('/services/login/cross-app', ({ query }) => {
    const page = outsideLoginPage(query.get('request') ?? '');
    return new Reply(200, page, { 'content-type': 'text/html; charset=utf-8' });
  });
  routes.post('/services/login/cross-app-consent', ({ body }) => {
    const { request, email } = body;
    outsideLogin(request).settle(email === null ? null : logins.signIn(requireEmail(email), true));
  });
  routes.post('/services/login/cross-app-answer', async ({ body }) => {
    const isWaiting = wait(WAIT_MS, undefined, { ref: false });
    const answer = await Promise.race([outsideLogin(body.request).answer, isWaiting]);
    return answer === undefined ? { isOpen: true } : { isOpen: false, login: answer ?? undefined };
  });

  routes.post('/services/login/access-token', (request) => ({
    accessToken: logins.issueAccess(requireIdentity(request)),
  }));
  routes.post('/services/login/wallet', async (request) =>
    answerRpc(await walletMethods(requireIdentity(request).wallet), request.body),
  );
  routes.post('/services/login/logout', ({ bearer }) => logins.signOut(bearer));
};
export default login;
