import { createHash, randomBytes, randomInt } from 'node:crypto';
import type { LoginRecord } from '@/platform/login/contract';
import { linkedWalletOf, walletOf, type Account } from '../chain/accounts';
import type { Clock } from './clock';

/** Somebody who is known to the login service, whether they have an account with the app or not. */
export interface LoginIdentity {
  email: string;
  /** They came through the outside wallet provider, whose wallet they sign with. */
  isLinked: boolean;
  wallet: Account;
}

const MINUTE = 60_000;
const CODE_MS = 10 * MINUTE;
const ACCESS_MS = 60 * MINUTE;
const TRIES = 5;

const newToken = (kind: string) => `${kind}_${randomBytes(24).toString('base64url')}`;

/** What the login service knows: the codes that it mailed, and who is signed in to it. */
export class Logins {
  /** Newest first. */
  readonly mail: { to: string; code: string; at: string }[] = [];
  private codes = new Map<string, { code: string; until: number; tries: number }>();
  private sessions = new Map<string, LoginIdentity>();
  private access = new Map<string, { identity: LoginIdentity; until: number }>();

  constructor(private clock: Clock) {}

  sendCode(to: string): string {
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.codes.set(to.toLowerCase(), { code, until: this.clock.now() + CODE_MS, tries: TRIES });
    this.mail.unshift({ to, code, at: this.clock.iso() });
    return code;
  }

  /** Whether this is the address's latest code. It serves once, and ends after some wrong guesses. */
  takeCode(to: string, code: string): boolean {
    const sent = this.codes.get(to.toLowerCase());
    if (!sent || sent.until < this.clock.now()) return false;
    sent.tries -= 1;
    const isRight = sent.code === code;
    if (isRight || sent.tries === 0) this.codes.delete(to.toLowerCase());
    return isRight;
  }

  /** Signs somebody in. The app keeps the record and shows its token from then on. */
  signIn(address: string, isLinked = false): LoginRecord {
    const email = address.toLowerCase();
    const wallet = (isLinked ? linkedWalletOf : walletOf)(email);
    const token = newToken('login');
    this.sessions.set(token, { email, isLinked, wallet });
    return {
      token,
      user: {
        id: `user-${createHash('sha256').update(wallet.address).digest('hex').slice(0, 24)}`,
        linkedAccounts: isLinked
          ? [{ type: 'cross_app', embeddedWallets: [{ address: wallet.address }] }]
          : [{ type: 'email', address: email }],
      },
      walletAddresses: isLinked ? [] : [wallet.address],
    };
  }

  signOut(token: string): void {
    this.sessions.delete(token);
  }
  bySession(token: string): LoginIdentity | undefined {
    return this.sessions.get(token);
  }

  /** A token for the app's own server, which asks `byAccessToken` whose it is. */
  issueAccess(identity: LoginIdentity): string {
    const token = newToken('login_access');
    this.access.set(token, { identity, until: this.clock.now() + ACCESS_MS });
    return token;
  }
  byAccessToken(token: unknown): LoginIdentity | undefined {
    const access = this.access.get(String(token));
    return access && access.until > this.clock.now() ? access.identity : undefined;
  }
}
