import { getHttpClient, isOutage, postClientErrorTrack, type ClientErrorType } from '@/core/api';
import { AuthStore } from '@/core/session';

/**
 * One try to sign somebody in. As soon as another one begins, or the user signs out, this one may
 * write neither tokens nor state: its answers would undo the later choice.
 */
export class Attempt {
  private static latest: Attempt | undefined;
  /** Somebody who could tell whether the user is signed in has not answered. */
  hadOutage = false;

  static begin(): Attempt {
    Attempt.latest = new Attempt();
    AuthStore.setState({ isSigningIn: true });
    return Attempt.latest;
  }
  static endAll(): void {
    Attempt.latest = undefined;
    AuthStore.setState({ isSigningIn: false });
  }

  static latestHadOutage(): boolean {
    return Attempt.latest?.hadOutage ?? false;
  }

  get isLatest(): boolean {
    return Attempt.latest === this;
  }
  /** Stops the work of an attempt that another one has overtaken. */
  requireLatest(): void {
    if (!this.isLatest) throw new Error('Another sign-in or a sign-out has begun');
  }
  end(): void {
    if (this.isLatest) AuthStore.setState({ isSigningIn: false });
  }

  /** Tells the server what went wrong. Nobody waits for it. */
  report(type: ClientErrorType, failure: unknown): void {
    if (!this.isLatest) return;
    this.hadOutage ||= isOutage(failure);
    postClientErrorTrack(getHttpClient(), { type }, failure);
  }
}
