import { createHash, randomBytes } from 'node:crypto';
import type { LoginRecord } from '@/platform/login/contract';
import { linkedWalletOf, walletOf, type Account } from '../chain/accounts';
import type { Clock } from './clock';
import { OneTimeCodes } from './oneTimeCodes';

/** Somebody who is known to the login service, whether they have an account with the app or not. */
export interface LoginIdentity {
  email: string;
  /** They came through the outside wallet provider, whose wallet they sign with. */
  isLinked: boolean;
  wallet: Account;
}

const ACCESS_MS = 60 * 60_000;

const newToken = (kind: string) => `${kind}_${randomBytes(24).toString('base64url')}`;

/** What the login service knows: the codes that it mailed, and who is signed in to it. */
export class Logins {
  /** Newest first. */
  readonly mail: { to: string; code: string; at: string }[] = [];
  private codes: OneTimeCodes;
  private sessions = new Map<string, LoginIdentity>();
  private access = new Map<string, { identity: LoginIdentity; until: number }>();
  /** How many accounts each address has had deleted. */
  private readonly deleted = new Map<string, number>();

  constructor(private clock: Clock) {
    this.codes = new OneTimeCodes(clock);
  }

  sendCode(to: string): string {
    const code = this.codes.issue(to.toLowerCase());
    this.mail.unshift({ to, code, at: this.clock.iso() });
    return code;
  }

  /** Whether this is the address's latest code; it serves once. */
  takeCode(to: string, code: string): boolean {
    return this.codes.take(to.toLowerCase(), code);
  }

  /** Signs somebody in. The app keeps the record and shows its token from then on. */
  signIn(address: string, isLinked = false): LoginRecord {
    const email = address.toLowerCase();
    const wallet = isLinked ? linkedWalletOf(email) : this.walletOf(email);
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

  /** From the next sign-in on the address has a new wallet, and what the old one holds is lost. */
  forget(address: string): void {
    const email = address.toLowerCase();
    this.deleted.set(email, (this.deleted.get(email) ?? 0) + 1);
  }
  private walletOf(email: string): Account {
    const deleted = this.deleted.get(email);
    return walletOf(deleted ? `${email} ${deleted}` : email);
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
