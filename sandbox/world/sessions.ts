import { randomBytes } from 'node:crypto';
import type { Clock } from './clock';
import type { Person } from './people';

const ACCESS_MS = 60 * 60 * 1000;

export interface Credentials {
  accessToken: string;
  refreshToken: string;
}

/** Token pairs. A refresh token serves once: the new pair takes its place. */
export class Sessions {
  private access = new Map<string, { person: Person; until: number }>();
  private refresh = new Map<string, Person>();

  constructor(private clock: Clock) {}

  issue(person: Person): Credentials {
    const accessToken = `access_${randomBytes(24).toString('base64url')}`;
    const refreshToken = `refresh_${randomBytes(24).toString('base64url')}`;
    this.access.set(accessToken, { person, until: this.clock.now() + ACCESS_MS });
    this.refresh.set(refreshToken, person);
    return { accessToken, refreshToken };
  }

  renew(refreshToken: string): Credentials | undefined {
    const person = this.refresh.get(refreshToken);
    if (!person) return undefined;
    this.refresh.delete(refreshToken);
    return this.issue(person);
  }

  personOf(accessToken: string): Person | undefined {
    const session = this.access.get(accessToken);
    return session && session.until > this.clock.now() ? session.person : undefined;
  }

  /** Access tokens end now; refresh tokens stay good unless `withRefresh`. */
  expire(withRefresh = false): void {
    this.access.clear();
    if (withRefresh) this.refresh.clear();
  }

  end(person: Person): void {
    for (const [token, session] of this.access)
      if (session.person === person) this.access.delete(token);
    for (const [token, owner] of this.refresh) if (owner === person) this.refresh.delete(token);
  }
}
