import type { Router } from './http/router';
import type { World } from './world';

export interface Sandbox {
  world: World;
  routes: Router;
  /** The address that the sandbox answers at, without a trailing slash. */
  url: string;
  /** Prints a line for the person at the terminal. */
  say(line: string): void;
}

/**
 * Each file in `features/` (the backend) and `services/` (the hosted services) exports one of these.
 * It is called at start and after each reset, so state that lives in the call starts afresh.
 */
export type Feature = (sandbox: Sandbox) => void;
